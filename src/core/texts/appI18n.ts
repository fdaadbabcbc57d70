import { getCompanyData } from '@/core/configuration/getCompanyData';
import { groupThousands } from '@/core/formatters/groupThousands';
import type { TextKey } from './textKey';

export const IT = 'it';

type Values = Record<string, string | number>;
type Texts = { readonly [key: string]: string | Texts };

type CurrencyStyle = {
  unit: string;
  delimiter: string;
  separator: string;
  /** "%n" is replaced with the amount, "%u" with the unit. */
  format?: string;
};

const dictionaries: Record<string, Texts | undefined> = {};

const find = (locale: string, key: string) => {
  let found: string | Texts | undefined = dictionaries[locale];
  for (const name of key.split('.')) {
    found = typeof found === 'object' ? found[name] : undefined;
  }
  return typeof found === 'string' ? found : undefined;
};

/** Holds all texts. The app registers them at startup, so that nothing here imports a feature. */
export const appI18n = {
  locale: IT,

  register(locale: string, texts: Texts) {
    dictionaries[locale] = { ...dictionaries[locale], ...texts };
  },

  /**
   * Keys and placeholders without a text are shown as they are written. Every text may name the customer's
   * company as {{company}}.
   */
  t(key: TextKey, { locale, ...others }: Values & { locale?: string } = {}): string {
    const values: Values = { company: getCompanyData().name, ...others };
    const text = find(locale ?? appI18n.locale, key) ?? find(IT, key) ?? key;
    return text.replace(/{{(\w+)}}/g, (mark, name: string) => String(values[name] ?? mark));
  },

  toCurrency(amount: number, { unit, delimiter, separator, format = '%n %u' }: CurrencyStyle) {
    const [whole, decimals] = amount.toFixed(2).split('.');
    const text = groupThousands(whole, delimiter) + separator + decimals;
    return format.replace('%n', text).replace('%u', unit);
  },
};
