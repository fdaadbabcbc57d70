/**
 * What a form holds, all of it as texts: a box is "1" or "0", a day "DD/MM/YYYY", an hour "HH:mm". Several choices are
 * joined by ",". Files are held by the upload.
 */
export type FormValueMap<Id extends string> = Partial<Record<Id, string>>;

export const isTicked = (box?: string) => box === '1';

export const readChoices = (joined = '') => joined.split(',').filter(Boolean);
