const run = String.raw`[^<>()[\]\\.,;:@"\s]+`;
const localPart = String.raw`(${run}(\.${run})*|".+")`;
const domain = String.raw`(\[\d{1,3}(\.\d{1,3}){3}\]|([A-Za-z\d-]+\.)+[A-Za-z]{2,})`;
const email = new RegExp(`^${localPart}@${domain}$`);

export const isValidEmail = (text: string) => email.test(text);

/** Nine or ten digits, with an optional international prefix. */
export const isValidPhoneNumber = (text: string) => /^(\+\d{1,2}[.\-\s]?)?\d{9,10}$/.test(text);

/** Stored numbers may contain separators, as in "333/555 01.01". */
export const readStoredPhone = (phone = '') =>
  isValidPhoneNumber(phone) ? phone : phone.replace(/[^\d+]/g, '');
