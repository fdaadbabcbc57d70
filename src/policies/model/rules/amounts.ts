import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';

/** Shows the first amount of a text as "1.234,50 €"; a text without one gives nothing. */
export const formatImport = (text?: string) => {
  const amount = text?.match(/[\d.,]*\d[\d.,]*/)?.[0];
  if (!amount) return undefined;
  const comma = amount.lastIndexOf(',');
  const number =
    comma < 0 ? amount : `${amount.slice(0, comma).replace(/[.,]/g, '')}.${amount.slice(comma + 1)}`;
  return formatToItalianEuroCurrency(number, '%n %u');
};
