/** How the pension system writes dates. */
export const IORP_DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ss';
