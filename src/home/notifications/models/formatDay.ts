import { dayjs, type Dayjs } from '@/platform/dayjs';

const inWords = (day: Dayjs) => day.locale('it').format('D MMMM YYYY');

export const formatToday = (now: number) => inWords(dayjs(now));

/** A date in an unknown format is returned unchanged. */
export const formatDay = (date: string) => {
  const day = date.includes('/') ? dayjs(date, 'DD/MM/YYYY', true) : dayjs(date);
  return day.isValid() ? inWords(day) : date;
};
