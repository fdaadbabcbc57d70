import type { Dayjs } from '@/core/dayjs';

/** Format of days in props and state. */
export const CALENDAR_DEFAULT_DATE_FORMAT = 'YYYY-MM-DD';
/** Format in which a picked day is reported. */
export const CALENDAR_DEFAULT_DATE_LABEL_FORMAT = 'DD/MM/YYYY';

/** Same numbers as in the date library. */
export enum WeekDay {
  sunday,
  monday,
  tuesday,
  wednesday,
  thursday,
  friday,
  saturday,
}

export const weekDayInitials = ['L', 'M', 'M', 'G', 'V', 'S', 'D'];

export const monthTitle = (month: Dayjs) => {
  const title = month.locale('it').format('MMMM YYYY');
  return title[0].toUpperCase() + title.slice(1);
};

export const dayTitle = (day: Dayjs) => day.locale('it').format('dddd D MMMM YYYY');

const DAYS = 7;
/** Same number for every month, so that the calendar keeps its height. */
const WEEKS = 6;

/** Weeks of a month, starting on Monday; days of other months are `undefined`. */
export const weeksOf = (month: Dayjs): (Dayjs | undefined)[][] => {
  const first = month.startOf('month');
  const before = (first.day() + DAYS - WeekDay.monday) % DAYS;
  return Array.from({ length: WEEKS }, (_week, row) =>
    Array.from({ length: DAYS }, (_day, column) => {
      const day = first.add(row * DAYS + column - before, 'day');
      return day.isSame(first, 'month') ? day : undefined;
    }),
  );
};
