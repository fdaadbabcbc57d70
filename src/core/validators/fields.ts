export const isValidLicensePlate = (text: string) => /^(?=.*[A-Z])(?=.*\d)[A-Z\d]+$/.test(text);

/** Digits, with or without two decimals after a point. */
export const isValidImportValue = (text: string, isZeroAllowed = false) =>
  (isZeroAllowed ? /^\d+(\.\d{2})?$/ : /^[1-9]\d*(\.\d{2})?$/).test(text);

/**
 * Latin letters with blanks, apostrophes and hyphens. iPhones type curly apostrophes. An accent may be a
 * character of its own, from U+0300 to U+036F.
 */
export const isValidName = (text: string) =>
  /^(?=.*[^ '‘’-])[\u0300-\u036FA-Za-zÀ-ÖØ-öø-ɏḀ-ỿ '‘’-]+$/.test(text);

export const isValidCapValue = (text: string) => text.length <= 5 && !Number.isNaN(Number(text));

export const isTextWithoutQuotes = (text: string) => !/["'“”‘’]/.test(text);
