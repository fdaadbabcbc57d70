import { decimalSanitize } from '@/core/formatters/amounts';

const AMOUNT = /^\d[\d.]*(,\d+)?$/;
const WITH_DECIMAL_POINT = /^\d+\.\d{1,2}$/;

/** Premiums arrive as "1.200,5", "1200.50" or "1200", and are counted with as "1200,50". Any other text stays as it is. */
export const toAmountText = (text?: string) => {
  if (!text || !AMOUNT.test(text)) return text;
  return decimalSanitize(WITH_DECIMAL_POINT.test(text) ? text.replace('.', ',') : text.replaceAll('.', ''));
};
