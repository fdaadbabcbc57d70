import { appI18n } from '@/core/texts/appI18n';
import { groupThousands } from './groupThousands';

const EURO = '€';

/** Reads an amount with either decimal mark, up to the first character that does not fit. */
const toNumber = (amount: string | number) => parseFloat(String(amount).replace(',', '.'));

export const addDotToPrice = (value: string | number = '') => {
  const text = typeof value === 'number' ? String(value).replace('.', ',') : value;
  const [whole, ...decimals] = text.split(',');
  return [groupThousands(whole, '.'), ...decimals].join(',');
};

const BARE_AMOUNT = /^[\d.,]*[.,][\d.,]*$/;
/** Some amounts come with a sign, at either end, and are given another on their way. */
const SIGNED_AMOUNT = /(?:€\s*)?([\d.,]+)(?:\s*€)+/g;

/** The euro sign stands once beside an amount. */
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

/** In the pattern "%n" stands for the amount and "%u" for the euro sign. */
export const formatToItalianEuroCurrency = (amount: string | number, pattern?: string) =>
  appI18n.toCurrency(toNumber(amount), { unit: EURO, delimiter: '.', separator: ',', format: pattern });
