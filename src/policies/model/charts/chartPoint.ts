/** A point on the time axis of a chart, with a value for each line. */
export interface ChartPoint {
  label: string;
  label2: string;
  /** -1 means that the value is missing. */
  values: number[];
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
