/**
 * Values of a form, all stored as strings: checkbox "1" or "0", day "DD/MM/YYYY", time "HH:mm", multiple
 * choices joined by ",". Files are in the upload session.
 */
export type FormValueMap<Id extends string> = Partial<Record<Id, string>>;

export const isTicked = (box?: string) => box === '1';

export const readChoices = (joined = '') => joined.split(',').filter(Boolean);
