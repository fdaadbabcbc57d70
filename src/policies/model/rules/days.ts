import { clock } from '@/core/clock';
import { dayjs, type Dayjs } from '@/core/dayjs';

const SHOWN = 'DD/MM/YYYY';
const DAYS_OF_WARNING = 45;
const WITHOUT_DATE = 100;

type Day = Dayjs | Date | string;

const read = (day: Day, format = SHOWN) =>
  (typeof day === 'string' ? dayjs(day, format) : dayjs(day)).startOf('day');

export const today = () => dayjs(clock.now()).startOf('day');

export const addTo = (day: Day, days: number | string = 0, format = SHOWN) =>
  read(day, format).add(Number(days), 'day');

/** Calendar days from `first` to `second`. Rounded, since some days begin at one o'clock (summer time in Egypt). */
export const differenceBetween = (first: Day, second: Day, format = SHOWN) =>
  Math.round(read(second).diff(read(first, format), 'day', true));

/** Compares dates that start with the year. `localeCompare` is slow on phones. */
export const compareYearFirst = (first: string, second: string) =>
  Number(first > second) - Number(first < second);

const toYearFirst = (date: string) => date.split('/').reverse().join('');

/** Compares dates in the format "DD/MM/YYYY", the earliest first. */
export const compareDays = (first: string, second: string) =>
  compareYearFirst(toYearFirst(first), toYearFirst(second));

/**
 * Formats "2026-05-01T00:00:00" as "01/05/2026". Some dates of the backend already have that format, with or
 * without a time.
 */
export const formatDate = (date: string) => {
  // Strict parsing is slow on phones, so only dates with a slash are parsed.
  const shown = date.includes('/') && date.slice(0, SHOWN.length);
  if (shown && dayjs(shown, SHOWN, true).isValid()) return shown;
  const day = dayjs(date);
  return day.isValid() ? day.format(SHOWN) : 'Invalid date';
};

export const getCreationDate = (date?: string) => (date ? formatDate(date) : '');

/** True if a policy expires soon or has expired. */
export const getWarning = (date?: string, isActive = true) =>
  isActive && (date ? differenceBetween(today(), date) : WITHOUT_DATE) < DAYS_OF_WARNING;
