/** Replaces the package in all tests: they have no native module for it. */
export const activateKeepAwakeAsync = async () => {};
export const deactivateKeepAwake = async () => {};
