import { shell } from './shell';

/** A text, or one for each company. */
export type TextByCompany = string | Record<string, string | undefined>;

/** The text for the company of this build. */
export const pickByCompany = (text?: TextByCompany) =>
  typeof text === 'object' ? text?.[shell.configuration.company] : text;
