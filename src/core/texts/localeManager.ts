import { appI18n } from './appI18n';
import type { TextKey } from './textKey';

/** Translates texts outside components. Each of `fillings` replaces the next "***". */
export const localeManager = (key: TextKey, ...fillings: string[]) =>
  fillings.reduce((text, filling) => text.replace('***', () => filling), appI18n.t(key));
