import { dayjs } from '@/core/dayjs';

/** Uses UTC: the last day of a contest must not depend on the phone's time zone. */
export const formatLastDay = (endDate = '') => {
  const day = dayjs.utc(endDate);
  return day.isValid() ? day.locale('it').format('DD MMMM YYYY') : undefined;
};
