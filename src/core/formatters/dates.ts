import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';

/** Parses English month names, as the backend writes them, and writes Italian ones. */
export const formatDateStringTo = (date: string, inputPattern: string, outputPattern = 'DD/MM/YYYY') => {
  const day = dayjs(date, inputPattern);
  return day.isValid() ? day.locale('it').format(outputPattern) : 'Invalid date';
};

/** The backend expects the date of a claim in this format. */
export const accidentDataFormatter = (date?: string) =>
  date ? formatDateStringTo(date, 'DD-MM-YYYY', 'YYYY-MM-DD[T00:00:00Z]') : undefined;

export const getSysDataFormatted = () => dayjs(clock.now()).format('YYYY-MM-DDTHH:mm:ss');

/** From 1 January of the year 1, where the backend's ticks start, to 1970. */
const MILLISECONDS_BEFORE_1970 = 62_135_596_800_000;

/** The current time: as "2024-05-01T10:20:30+02:00", or in ticks of 100 nanoseconds. */
export const getTimestamp = (isIso = true) =>
  isIso ? dayjs(clock.now()).format() : `${clock.now() + MILLISECONDS_BEFORE_1970}0000`;
