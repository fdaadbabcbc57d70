export const isValidLicensePlate = (text: string) => /^(?=.*[A-Z])(?=.*\d)[A-Z\d]+$/.test(text);

/** Digits, with or without two decimals after a point. */
export const isValidImportValue = (text: string, isZeroAllowed = false) =>
  (isZeroAllowed ? /^\d+(\.\d{2})?$/ : /^[1-9]\d*(\.\d{2})?$/).test(text);

/** Letters with blanks, apostrophes and hyphens. iPhones type curly apostrophes. */
export const isValidName = (text: string) => /^(?=.*[^ '‘’-])[A-Za-zäöüÄÖÜèùòàé '‘’-]+$/.test(text);

export const isValidCapValue = (text: string) => text.length <= 5 && !Number.isNaN(Number(text));

export const isTextWithoutQuotes = (text: string) => !/["'“”‘’]/.test(text);
