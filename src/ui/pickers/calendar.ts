import type { Dayjs } from '@/platform/dayjs';

/** How days are passed around. */
export const CALENDAR_DEFAULT_DATE_FORMAT = 'YYYY-MM-DD';
/** How a picked day is reported. */
export const CALENDAR_DEFAULT_DATE_LABEL_FORMAT = 'DD/MM/YYYY';

/** Readable both ways; the numbers are those of the date library. */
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
/** Every month takes as many, so that the calendar keeps its height. */
const WEEKS = 6;

/** The weeks of a month, Monday first; the days of its neighbours stay empty. */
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
