/** Binds this feature's actions to its workers. */
export function* actionWatcher() {}
