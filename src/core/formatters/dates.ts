import dayjs from 'dayjs';
import 'dayjs/locale/it';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { clock } from '@/core/clock';

dayjs.extend(customParseFormat);

/** The server's month names are read in English, and ours written in Italian. */
export const formatDateStringTo = (date: string, inputPattern: string, outputPattern = 'DD/MM/YYYY') => {
  const day = dayjs(date, inputPattern);
  return day.isValid() ? day.locale('it').format(outputPattern) : 'Invalid date';
};

/** The day of a claim, as the server reads it. */
export const accidentDataFormatter = (date?: string) =>
  date ? formatDateStringTo(date, 'DD-MM-YYYY', 'YYYY-MM-DD[T00:00:00Z]') : undefined;

export const getSysDataFormatted = () => dayjs(clock.now()).format('YYYY-MM-DDTHH:mm:ss');
