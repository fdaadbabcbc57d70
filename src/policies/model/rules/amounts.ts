import { decimalSanitize, formatToItalianEuroCurrency } from '@/core/formatters/amounts';

/** Shows the first amount of a text as "1.234,50 €"; a text without one gives nothing. */
export const formatImport = (text?: string) => {
  const amount = text?.match(/[\d.,]*\d[\d.,]*/)?.[0];
  if (!amount) return undefined;
  const comma = amount.lastIndexOf(',');
  const number =
    comma < 0 ? amount : `${amount.slice(0, comma).replace(/[.,]/g, '')}.${amount.slice(comma + 1)}`;
  return formatToItalianEuroCurrency(number, '%n %u');
};

/** An amount as it is shown; words stay as they are. */
export const readAmount = (Importo: string) => {
  const isNumber = !Number.isNaN(Number(Importo.replaceAll('.', '').replace(',', '.')));
  return isNumber ? (formatImport(Importo) ?? 'n/d') : Importo;
};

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
