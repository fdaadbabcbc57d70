import { getShortMonth } from './months';

/** Value of a line on a day. */
export interface LinePoint {
  label: string;
  year: number;
  values: { absolute: number; percentage: number };
}

export interface Line {
  name: string;
  points: LinePoint[];
}

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

const readPoint = (text: string): LinePoint => {
  const [date, absolute, percentage] = text.replaceAll("'", '').split(',');
  const [, month, year] = date.split('-');
  return {
    label: `${getShortMonth(months.indexOf(month))} ${year}`,
    year: Number(year),
    values: { absolute: Number(absolute), percentage: Number(percentage) },
  };
};

/** Parses "name=[[date,value,percentage],…];…". Entries named "msg" are messages, not lines. */
export const readLines = (detail: string): Line[] =>
  detail
    .split(';')
    .map((entry) => entry.split('='))
    .filter(([name]) => !name.includes('msg'))
    .map(([name, points]) => ({
      name,
      points: Array.from(points.matchAll(/\[([^[\]]+)\]/g), ([, point]) => readPoint(point)),
    }));
