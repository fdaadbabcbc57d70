import { decimalSanitize, formatToItalianEuroCurrency } from './amounts';

/** The backend writes 1200.5, "1.200,5", "1200.50" or "€ 1.200". */
export type Amount = number | string;

/** "1.200" and "1.250.000", but not "1200.500". */
const WITH_THOUSANDS = /^-?[1-9]\d{0,2}(\.\d{3})+$/;

/** The last mark stands before the decimals, unless all of them mark thousands. */
const toNumber = (digits: string) => {
  const thousands = WITH_THOUSANDS.test(digits) ? /\./g : /[.,](?=.*[.,])/g;
  return Number(digits.replace(thousands, '').replace(',', '.'));
};

const FIRST_AMOUNT = /(^-)?[\d.,]*\d/;
const AMOUNT_ALONE = /^(-|[\s€]*)[\d.,]*\d[\s€]*$/;

/** The first amount in a premium, a payment or a surrender value. A number is taken as it is. */
export const findEuros = (value?: Amount | null) => {
  if (typeof value === 'number') return value;
  const digits = value?.match(FIRST_AMOUNT)?.[0];
  return digits === undefined ? undefined : toNumber(digits);
};

/** Like `findEuros`, but a text that says more than its amount gives nothing. */
export const readEuros = (value?: Amount | null) =>
  typeof value === 'string' && !AMOUNT_ALONE.test(value) ? undefined : findEuros(value);

/** Shows the first amount of a text as "1.234,50 €"; a text without one gives nothing. */
export const formatImport = (value?: Amount | null) => {
  const euros = findEuros(value);
  return euros === undefined ? undefined : formatToItalianEuroCurrency(euros);
};

/** Shows an amount as "1.234,50 €"; words stay as they are. */
export const showAmount = (value?: Amount | null) =>
  readEuros(value) === undefined ? String(value ?? '') || 'n/d' : formatImport(value)!;

/** An amount as the app counts with it and sends it: "1234,50". Words stay as they are. */
export const toAmountText = (value?: Amount | null) => {
  const euros = readEuros(value);
  return euros === undefined ? value?.toString() : decimalSanitize(String(euros).replace('.', ','));
};

/** Fund values come with either decimal mark; with both, or neither, the points mark the thousands. */
export const decimalSanitizeFunds = (value: Amount) => {
  const text = String(value);
  const isDecimalPoint = text.includes('.') && !text.includes(',');
  const amount = parseFloat(isDecimalPoint ? text : text.replaceAll('.', '').replace(',', '.'));
  return amount.toFixed(2).replace('.', ',');
};

/**
 * An amount as typed, with the decimal point that it is checked and sent with: the number pad of an Italian
 * iPhone has a comma alone. Points before a comma mark thousands; without a comma they are left to the check.
 */
export const toDecimalPoint = (typed: string) =>
  typed
    .replace(/\b\d{1,3}(\.\d{3})+(?=,)/, (thousands) => thousands.replaceAll('.', ''))
    .replaceAll(',', '.');

/** Coordinates and distances, whose point is always a decimal one. What is written oddly gives nothing. */
export const readNumber = (value?: Amount | null) => {
  const number = parseFloat(toDecimalPoint(String(value)));
  return Number.isNaN(number) ? undefined : number;
};
