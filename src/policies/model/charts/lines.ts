import { readPrice, readValue } from './chartPoint';
import { getShortMonth } from './months';

/** Value of a line on a day. */
export interface LinePoint {
  label: string;
  year: number;
  values: { absolute?: number; percentage?: number };
}

export interface Line {
  name: string;
  points: LinePoint[];
}

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

const readPoint = (text: string): LinePoint => {
  const [date, absolute, percentage] = text.replaceAll("'", '').split(',');
  const [, month, year] = date.split('-');
  const price = readPrice(absolute);
  return {
    label: `${getShortMonth(months.indexOf(month))} ${year}`,
    year: Number(year),
    // Without a price, "-1" stands for a missing return as well.
    values: { absolute: price, percentage: (price === undefined ? readPrice : readValue)(percentage) },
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
