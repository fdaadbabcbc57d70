/** One place on the axis of a chart, with a value for each line. */
export interface ChartPoint {
  label: string;
  label2: string;
  /** -1 stands for a missing value. */
  values: number[];
  year: number;
}

/** A point with all that its cell is drawn from. */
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
