import type { TextKey } from './textKey';

export const IT = 'it';

type Values = Record<string, string | number>;
type Texts = { readonly [key: string]: string | Texts };

type CurrencyStyle = {
  unit: string;
  delimiter: string;
  separator: string;
  precision?: number;
  /** "%n" stands for the amount, "%u" for the unit. */
  format?: string;
};

const dictionaries: Record<string, Texts> = {};

const find = (locale: string, key: string) => {
  let found: string | Texts | undefined = dictionaries[locale];
  for (const name of key.split('.')) {
    found = typeof found === 'object' ? found[name] : undefined;
  }
  return typeof found === 'string' ? found : undefined;
};

/** The one holder of the texts. The app's composition registers them, so nothing here imports a feature. */
export const appI18n = {
  locale: IT,

  register(locale: string, texts: Texts) {
    dictionaries[locale] = texts;
  },

  /** A key or placeholder without a text stays visible as it is written. */
  t(key: TextKey, { locale, ...values }: Values & { locale?: string } = {}): string {
    const text = find(locale ?? appI18n.locale, key) ?? find(IT, key) ?? key;
    return text.replace(/{{(\w+)}}/g, (mark, name: string) => String(values[name] ?? mark));
  },

  toCurrency(amount: number | string, style: CurrencyStyle) {
    const { unit, delimiter, separator, precision = 2, format = '%n %u' } = style;
    const value = Number(amount);
    const [whole, decimals] = Math.abs(value).toFixed(precision).split('.');
    const grouped = whole.replace(/\B(?=(\d{3})+$)/g, delimiter);
    const text = (value < 0 ? '-' : '') + (decimals ? grouped + separator + decimals : grouped);
    return format.replace('%n', () => text).replace('%u', () => unit);
  },
};
