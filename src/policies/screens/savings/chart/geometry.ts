import type { ChartCell, ChartPoint } from '@/policies/model/charts/chartPoint';

/** Width of a point. */
export const CELL_WIDTH = 49;
export const CELL_HEIGHT = 260;
export const LABEL_HEIGHT = 40;
export const PLOT_HEIGHT = 210;

export const MIDDLE = CELL_WIDTH / 2;
const [HIGHEST, LOWEST] = [5, 205];
const GRID_LINES = 17;
const STEP = (LOWEST - HIGHEST) / (GRID_LINES - 1);

/** Height of the scale if all values are equal. The line is then in the middle. */
const FLAT_RANGE = 100;

const horizontals = Array.from(
  { length: GRID_LINES },
  (_, line) => `M0 ${HIGHEST + line * STEP}h${CELL_WIDTH}`,
);
const verticals = [0, CELL_WIDTH].map((x) => `M${x} ${HIGHEST}V${LOWEST}`);
export const grid = [...horizontals, ...verticals].join('');

/** Index of the last point with a value in this year, or -1. */
export const findLastOfYear = (cells: readonly ChartCell[], year: number) =>
  cells.findLastIndex(
    ({ currentElement: point }) => point.year === year && point.values.some((value) => value !== undefined),
  );

const getHeight = (value: number, { minValue, maxValue }: ChartCell) => {
  const isFlat = minValue === maxValue;
  const base = isFlat ? minValue - FLAT_RANGE / 2 : minValue;
  const range = isFlat ? FLAT_RANGE : maxValue - minValue;
  return LOWEST - ((value - base) / range) * (LOWEST - HIGHEST);
};

/** Points of a line inside a cell. Lines of adjacent cells meet at their common edge. */
export const getLine = (cell: ChartCell, series: number) => {
  const heightAt = (point?: ChartPoint) => {
    const value = point?.values[series];
    return value === undefined ? undefined : getHeight(value, cell);
  };
  const y = heightAt(cell.currentElement);
  if (y === undefined) return undefined;

  const before = heightAt(cell.prevElement);
  const after = heightAt(cell.nextElement);
  const points = [
    before !== undefined && `0,${(before + y) / 2}`,
    `${MIDDLE},${y}`,
    after !== undefined && `${CELL_WIDTH},${(y + after) / 2}`,
  ];
  return { y, points: points.filter(Boolean).join(' ') };
};
