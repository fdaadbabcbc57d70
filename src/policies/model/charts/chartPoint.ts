/** Undefined if there is no value. Returns may be negative. */
export type ChartValue = number | undefined;

/** Returns undefined for texts such as "n.d.". */
export const readValue = (text: string): ChartValue => {
  const value = Number(text);
  return Number.isNaN(value) ? undefined : value;
};

/** Prices can't be negative: "-1" stands for a missing one, as in other responses. */
export const readPrice = (text: string): ChartValue => {
  const price = readValue(text);
  return price !== undefined && price >= 0 ? price : undefined;
};

/** A point on the time axis of a chart, with a value for each line. */
export interface ChartPoint {
  label: string;
  label2: string;
  values: ChartValue[];
  year: number;
}

/** A point with all the data that its cell needs to render. */
export interface ChartCell {
  id: string;
  colors: string[];
  currentElement: ChartPoint;
  prevElement?: ChartPoint;
  nextElement?: ChartPoint;
  minValue: number;
  maxValue: number;
  itemIndex: number;
  currentIndex: number;
}
