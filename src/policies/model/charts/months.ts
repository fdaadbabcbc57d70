import it from 'dayjs/locale/it';

/** Of a month counted from 0: "gen". */
export const getShortMonth = (month: number) => it.monthsShort![month];
