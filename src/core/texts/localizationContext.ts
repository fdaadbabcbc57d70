import { createContext } from 'react';
import { IT } from './appI18n';
import type { TextKey } from './textKey';

export type Localization = {
  t: (key: TextKey, values?: Record<string, string | number>) => string;
  locale: string;
  setLocale: (locale: string) => void;
};

/**
 * Default for components outside the provider. Unit tests replace its `t`, so that they don't need the
 * provider.
 */
export const outsideProvider: Localization = {
  t: () => {
    throw new Error('Not implemented yet');
  },
  locale: IT,
  setLocale: () => {},
};

export const LocalizationContext = createContext(outsideProvider);
