import { formatDateStringTo } from '@/core/formatters/dates';

/** Date format of the pension system. */
export const IORP_DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ss';

/** Formats a date of the pension system for display. Empty if the date is missing. */
export const showDay = (date = '') => {
  const day = formatDateStringTo(date, IORP_DATE_FORMAT);
  return day === 'Invalid date' ? '-' : day;
};
