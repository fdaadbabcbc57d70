/** iPhones keep no data of web pages. In the preview, pages share the browser's own cache. */
export const cleanWebViewCache = () => {};
