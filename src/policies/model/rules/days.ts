import { clock } from '@/core/clock';
import { dayjs, type Dayjs } from '@/platform/dayjs';

const SHOWN = 'DD/MM/YYYY';
const DAYS_OF_WARNING = 45;
const WITHOUT_DATE = 100;

/** A day, or its text. */
type Day = Dayjs | Date | string;

const read = (day: Day, format = SHOWN) =>
  (typeof day === 'string' ? dayjs(day, format) : dayjs(day)).startOf('day');

export const today = () => dayjs(clock.now()).startOf('day');

export const addTo = (day: Day, days: number | string = 0, format = SHOWN) =>
  read(day, format).add(Number(days), 'day');

/** Calendar days from the first day to the second. */
export const differenceBetween = (first: Day, second: Day, format = SHOWN) =>
  read(second).diff(read(first, format), 'day');

/** Sorts days whose texts begin with the year. Phones take long over `localeCompare`. */
export const compareYearFirst = (first: string, second: string) =>
  Number(first > second) - Number(first < second);

const toYearFirst = (date: string) => date.split('/').reverse().join('');

/** Sorts dates as the app shows them, the earliest first. */
export const compareDays = (first: string, second: string) =>
  compareYearFirst(toYearFirst(first), toYearFirst(second));

/** The backend writes "2026-05-01T00:00:00", or "01/05/2026" as the app shows it, with or without a time. */
export const formatDate = (date: string) => {
  // A strict look at each of the backend's own dates would take phones long.
  const shown = date.includes('/') && date.slice(0, SHOWN.length);
  if (shown && dayjs(shown, SHOWN, true).isValid()) return shown;
  const day = dayjs(date);
  return day.isValid() ? day.format(SHOWN) : 'Invalid date';
};

export const getCreationDate = (date?: string) => (date ? formatDate(date) : '');

/** Whether a policy expires soon, or has expired. */
export const getWarning = (date?: string, isActive = true) =>
  isActive && (date ? differenceBetween(today(), date) : WITHOUT_DATE) < DAYS_OF_WARNING;
