import type { TextKey } from './textKey';

export declare const useLocalization: () => {
  t: (key: TextKey, values?: Record<string, string | number>) => string;
  locale: string;
  setLocale: (locale: string) => void;
};
