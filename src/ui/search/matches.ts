const escape = (typed: string) => typed.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** Ignores case and the kind of apostrophe: iPhones type ’ for '. */
const toPattern = (typed: string) => escape(typed).replace(/['‘’]/g, "['‘’]");

/** Whether a search for `typed` finds the text. */
export const matchesText = (text: string, typed: string) => new RegExp(toPattern(typed), 'i').test(text);

/** Splits the text at what a search for `typed` finds in it: every second part is a match. */
export const splitAtMatches = (text: string, typed = '') =>
  typed ? text.split(new RegExp(`(${toPattern(typed)})`, 'gi')) : [text];
