import { appI18n } from '@/core/texts/appI18n';
import { groupThousands } from './groupThousands';

const EURO = '€';

/** Accepts a point or a comma as decimal mark, and stops at the first character that doesn't fit. */
const toNumber = (amount: string | number) => parseFloat(String(amount).replace(',', '.'));

export const addDotToPrice = (value = '') => {
  const [whole, ...decimals] = value.split(',');
  return [groupThousands(whole, '.'), ...decimals].join(',');
};

/** Formats a number as "1.234,5", with all its decimals or with a fixed number of them. */
export const formatNumber = (value: number, decimals?: number) =>
  addDotToPrice((decimals === undefined ? String(value) : value.toFixed(decimals)).replace('.', ','));

const BARE_AMOUNT = /^[\d.,]*[.,][\d.,]*$/;
/** An amount may already have a euro sign on either side, and get another one while it is formatted. */
const SIGNED_AMOUNT = /(?:€\s*)?([\d.,]+)(?:\s*€)+/g;

/** Leaves one euro sign, after the amount. */
export const setMoneyCurrency = (text: string) =>
  BARE_AMOUNT.test(text) ? `${text} ${EURO}` : text.replace(SIGNED_AMOUNT, `$1 ${EURO}`);

export const decimalSanitize = (text: string) => {
  const [whole, decimals = ''] = text.split(',');
  return `${whole},${decimals.padEnd(2, '0')}`;
};

export const isAnnuallyRenewed = (installment: string, annual: string) =>
  toNumber(installment) >= toNumber(annual);

export const getInsurancePrize = (installment: string, annual: string) =>
  decimalSanitize(isAnnuallyRenewed(installment, annual) ? annual : installment);

/** In `pattern`, "%n" is replaced with the amount and "%u" with the euro sign. */
export const formatToItalianEuroCurrency = (amount: string | number, pattern?: string) =>
  appI18n.toCurrency(toNumber(amount), { unit: EURO, delimiter: '.', separator: ',', format: pattern });
