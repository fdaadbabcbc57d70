/** Browsers finish their calls while the screen is off. */
export const useKeepAwake = (_isBusy: boolean) => {};
