/** Pages in a frame share the browser's own cache. */
export const cleanWebViewCache = () => {};
