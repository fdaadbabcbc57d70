import dayjs from 'dayjs';
import 'dayjs/locale/it';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** The day on which a contest ends is the same for everybody, wherever his phone is. */
export const showLastDay = (endDate = '') => {
  const day = dayjs.utc(endDate);
  return day.isValid() ? day.locale('it').format('DD MMMM YYYY') : undefined;
};
