export const start = (loadApp: () => void) => loadApp();
