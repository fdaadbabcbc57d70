import { formatDateStringTo } from '@/core/formatters/dates';
import { CALENDAR_DEFAULT_DATE_FORMAT } from './calendar';

/** The calendar reports "DD/MM/YYYY" but expects "YYYY-MM-DD". */
export const useCurrentDay = (date?: string) =>
  date && formatDateStringTo(date, 'DD/MM/YYYY', CALENDAR_DEFAULT_DATE_FORMAT);
