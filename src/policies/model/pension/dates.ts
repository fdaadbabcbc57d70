import { formatDateStringTo } from '@/core/formatters/dates';

/** How the pension system writes dates. */
export const IORP_DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ss';

/** The day as the customer reads it, if the backend gave one. */
export const showDay = (date = '') => {
  const day = formatDateStringTo(date, IORP_DATE_FORMAT);
  return day === 'Invalid date' ? '-' : day;
};
