import { appI18n } from './appI18n';
import type { TextKey } from './textKey';

/** A text for code outside components; each further argument fills the next "***". */
export const localeManager = (key: TextKey, ...fillings: string[]) =>
  fillings.reduce((text, filling) => text.replace('***', () => filling), appI18n.t(key));
