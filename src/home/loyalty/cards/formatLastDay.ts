import { dayjs } from '@/platform/dayjs';

/** The day on which a contest ends is the same for everybody, wherever his phone is. */
export const formatLastDay = (endDate = '') => {
  const day = dayjs.utc(endDate);
  return day.isValid() ? day.locale('it').format('DD MMMM YYYY') : undefined;
};
