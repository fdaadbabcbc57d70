import { dayjs } from '@/core/dayjs';

/** A date in an unknown format is returned unchanged. */
export const formatDay = (date: string) => {
  const day = date.includes('/') ? dayjs(date, 'DD/MM/YYYY', true) : dayjs(date);
  return day.isValid() ? day.locale('it').format('D MMMM YYYY') : date;
};
