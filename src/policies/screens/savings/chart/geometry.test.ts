/*
 * Checks the line that `getLine` draws inside one cell, from the values before, at and after the
 * point.
 */
import type { ChartCell, ChartPoint } from '@/policies/model/charts/chartPoint';
import { getLine } from './geometry';

/** The first and the last point have a single neighbour. */
const NO_POINT = 'no point';

/**
 * Tells a neighbour that doesn't exist from one that exists without a value.
 */
const point = (value?: number | typeof NO_POINT) =>
  value === NO_POINT ? undefined : ({ values: [value] } as ChartPoint);

// In the first case the scale is 0 to 100, so 50 is at height 105. The neighbour 0 is at 205, and
// the left edge is half-way: (205 + 105) / 2 = 155. The neighbour 100 is at 5, which gives 55 at
// the right edge.
test.each<[string, (number | typeof NO_POINT | undefined)[], [number, number], ReturnType<typeof getLine>]>([
  ['ends half-way to the next values', [0, 50, 100], [0, 100], { y: 105, points: '0,155 24.5,105 49,55' }],
  ['starts at the first value', [NO_POINT, 100, 100], [0, 100], { y: 5, points: '24.5,5 49,5' }],
  ['ends at the last value', [0, 0, undefined], [0, 100], { y: 205, points: '0,205 24.5,205' }],
  ['shows losses', [-2, -1, 0], [-2, 0], { y: 105, points: '0,155 24.5,105 49,55' }],
  ['is not rendered without a value', [10, undefined, 10], [0, 100], undefined],
  [
    'is in the middle if the value never changes',
    [7, 7, 7],
    [7, 7],
    { y: 105, points: '0,105 24.5,105 49,105' },
  ],
])('the line of a chart %s', (_, [before, value, after], [minValue, maxValue], line) => {
  const cell = {
    prevElement: point(before),
    currentElement: point(value),
    nextElement: point(after),
    minValue,
    maxValue,
  };
  expect(getLine(cell as ChartCell, 0)).toEqual(line);
});
