import { createContext } from 'react';
import { IT } from './appI18n';
import type { TextKey } from './textKey';

export type Localization = {
  t: (key: TextKey, values?: Record<string, string | number>) => string;
  locale: string;
  setLocale: (locale: string) => void;
};

/** What a component above the provider gets. Unit tests give it a `t`, so that none needs the provider. */
export const outsideProvider: Localization = {
  t: () => {
    throw new Error('Not implemented yet');
  },
  locale: IT,
  setLocale: () => {},
};

export const LocalizationContext = createContext(outsideProvider);
