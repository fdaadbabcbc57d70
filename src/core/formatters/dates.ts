import { clock } from '@/core/clock';
import { dayjs } from '@/platform/dayjs';

/** The server's month names are read in English, and ours written in Italian. */
export const formatDateStringTo = (date: string, inputPattern: string, outputPattern = 'DD/MM/YYYY') => {
  const day = dayjs(date, inputPattern);
  return day.isValid() ? day.locale('it').format(outputPattern) : 'Invalid date';
};

/** The day of a claim, as the server reads it. */
export const accidentDataFormatter = (date?: string) =>
  date ? formatDateStringTo(date, 'DD-MM-YYYY', 'YYYY-MM-DD[T00:00:00Z]') : undefined;

export const getSysDataFormatted = () => dayjs(clock.now()).format('YYYY-MM-DDTHH:mm:ss');

/** From the first of January of the year 1, where the backend begins to count, to that of 1970. */
const MILLISECONDS_BEFORE_1970 = 62_135_596_800_000;

/** The present moment: as "2024-05-01T10:20:30+02:00", or in ticks of a ten-thousandth of a millisecond. */
export const getTimestamp = (isIso = true) =>
  isIso ? dayjs(clock.now()).format() : `${clock.now() + MILLISECONDS_BEFORE_1970}0000`;
