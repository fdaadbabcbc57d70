/** Only iPhones need it: see `announce.ios.ts`. */
export const announce = (_text: string) => {};
