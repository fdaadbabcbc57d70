import { dayjs } from '@/platform/dayjs';

/** Of a month counted from 0: "gen". */
export const getShortMonth = (month: number) => dayjs.Ls.it.monthsShort![month];
