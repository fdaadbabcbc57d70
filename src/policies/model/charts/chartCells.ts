import { random } from '@/core/random';
import { colors, screenWidth } from '@/ui/theme';
import type { ChartCell, ChartPoint } from './chartPoint';

const CELL = 49;
/** Distance of the cursor from the right edge of the window. */
const CURSOR = 2 * CELL;

const lineColors = [colors.chart1, colors.chart2, colors.chart3, colors.chart4, colors.chart5];
const empty: ChartPoint = { label: '-', label2: '-', values: [], year: -1 };

export const numberOfEmpty = Math.ceil((screenWidth - CURSOR) / CELL);

/** Adds empty points, so that the first and the last point can be scrolled under the cursor. */
export const framePoints = (points: ChartPoint[]) => [
  ...Array.from({ length: numberOfEmpty }, () => empty),
  ...points,
  empty,
];

/** `getLow` returns the lower end of the chart's scale. */
export const getData = (series: ChartPoint[], getLow: (values: number[]) => number): ChartCell[] => {
  const values = series.flatMap((point) => point.values).filter((value) => value !== undefined);
  const maxValue = Math.max(...values);
  const minValue = Math.min(maxValue, getLow(values));
  return series.map((point, index) => ({
    id: `${point.year}_${random.next()}`,
    colors: lineColors,
    currentElement: point,
    prevElement: series[index - 1],
    nextElement: series[index + 1],
    minValue,
    maxValue,
    itemIndex: index,
    currentIndex: 0,
  }));
};
