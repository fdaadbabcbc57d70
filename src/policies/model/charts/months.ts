import { dayjs } from '@/core/dayjs';

/** Short Italian name of a month, such as "gen". `month` starts at 0. */
export const getShortMonth = (month: number) => dayjs.Ls.it.monthsShort![month];
