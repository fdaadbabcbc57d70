import { decimalSanitize } from '@/core/formatters/amounts';

/** With the euro sign at either end, or without it. */
const AMOUNT = /^[\s€]*(\d[\d.]*(?:,\d+)?)[\s€]*$/;
const WITH_DECIMAL_POINT = /^\d+\.\d{1,2}$/;

/** Premiums arrive as "1.200,5", "1200.50" or "1200 €", and are counted with as "1200,50". Any other text stays as it is. */
export const toAmountText = (text?: string) => {
  const amount = text && AMOUNT.exec(text)?.[1];
  if (!amount) return text;
  return decimalSanitize(
    WITH_DECIMAL_POINT.test(amount) ? amount.replace('.', ',') : amount.replaceAll('.', ''),
  );
};
