import { decimalSanitize, formatToItalianEuroCurrency } from './amounts';

/** The backend writes 1200.5, "1.200,5", "1200.50" or "€ 1.200". */
export type Amount = number | string;

/** Matches "1.200" and "1.250.000", but not "1200.500". */
const WITH_THOUSANDS = /^-?[1-9]\d{0,2}(\.\d{3})+$/;

/** The last separator is the decimal mark, unless all of them separate thousands. */
const toNumber = (digits: string) => {
  const thousands = WITH_THOUSANDS.test(digits) ? /\./g : /[.,](?=.*[.,])/g;
  return Number(digits.replace(thousands, '').replace(',', '.'));
};

const FIRST_AMOUNT = /(^-)?[\d.,]*\d/;
const AMOUNT_ALONE = /^(-|[\s€]*)[\d.,]*\d[\s€]*$/;

/**
 * The first amount in a text, for premiums, payments and surrender values. Numbers are returned unchanged.
 */
export const findEuros = (value?: Amount | null) => {
  if (typeof value === 'number') return value;
  const digits = value?.match(FIRST_AMOUNT)?.[0];
  return digits === undefined ? undefined : toNumber(digits);
};

/** Like `findEuros`, but undefined if the text contains more than the amount. */
export const readEuros = (value?: Amount | null) =>
  typeof value === 'string' && !AMOUNT_ALONE.test(value) ? undefined : findEuros(value);

/** Formats the first amount of a text as "1.234,50 €". Undefined if there is none. */
export const formatImport = (value?: Amount | null) => {
  const euros = findEuros(value);
  return euros === undefined ? undefined : formatToItalianEuroCurrency(euros);
};

/** Formats an amount as "1.234,50 €". Other texts stay unchanged. */
export const showAmount = (value?: Amount | null) =>
  readEuros(value) === undefined ? String(value ?? '') || 'n/d' : formatImport(value)!;

/** Percentages are less than a thousand: a point is always the decimal mark. */
export const formatPercentage = (value: Amount) => `${String(value).replace('.', ',')}%`;

/** Formats an amount for calculations and requests, as "1234,50". Other texts stay unchanged. */
export const toAmountText = (value?: Amount | null) => {
  const euros = readEuros(value);
  return euros === undefined ? value?.toString() : decimalSanitize(String(euros).replace('.', ','));
};

/**
 * Fund values may have a point or a comma as decimal mark. If there is a comma, points separate thousands.
 */
export const decimalSanitizeFunds = (value: Amount) => {
  const text = String(value);
  const isDecimalPoint = text.includes('.') && !text.includes(',');
  const amount = parseFloat(isDecimalPoint ? text : text.replaceAll('.', '').replace(',', '.'));
  return amount.toFixed(2).replace('.', ',');
};

/**
 * Typed amounts are checked and sent with a decimal point, but the number pad of an Italian iPhone only has a
 * comma. Points before a comma separate thousands.
 */
export const toDecimalPoint = (typed: string) =>
  typed
    .replace(/\b\d{1,3}(\.\d{3})+(?=,)/, (thousands) => thousands.replaceAll('.', ''))
    .replaceAll(',', '.');

/**
 * For coordinates and distances, where a single point is always the decimal mark. Undefined if the text isn't
 * a number.
 */
export const readNumber = (value?: Amount | null) => {
  const number = parseFloat(toDecimalPoint(String(value)));
  return Number.isNaN(number) ? undefined : number;
};
