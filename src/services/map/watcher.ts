export function* actionWatcher() {}
