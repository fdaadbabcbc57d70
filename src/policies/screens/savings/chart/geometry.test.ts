import type { ChartCell, ChartPoint } from '@/policies/model/charts/chartPoint';
import { getLine } from './geometry';

const point = (value?: number) => (value === undefined ? undefined : ({ values: [value] } as ChartPoint));

test.each<[string, (number | undefined)[], [number, number], ReturnType<typeof getLine>]>([
  ['ends half-way to the next values', [0, 50, 100], [0, 100], { y: 105, points: '0,155 24.5,105 49,55' }],
  ['starts at the first value', [undefined, 100, 100], [0, 100], { y: 5, points: '24.5,5 49,5' }],
  ['ends at the last value', [0, 0, -1], [0, 100], { y: 205, points: '0,205 24.5,205' }],
  ['is not rendered without a value', [10, -1, 10], [0, 100], undefined],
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
