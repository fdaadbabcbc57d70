import type { ChartCell, ChartPoint } from '@/policies/model/charts/chartPoint';
import { getLine } from './geometry';

const point = (value?: number) => (value === undefined ? undefined : ({ values: [value] } as ChartPoint));

test.each<[string, (number | undefined)[], [number, number], ReturnType<typeof getLine>]>([
  ['meets its neighbours half-way', [0, 50, 100], [0, 100], { y: 105, points: '0,155 24.5,105 49,55' }],
  ['begins at the first point', [undefined, 100, 100], [0, 100], { y: 5, points: '24.5,5 49,5' }],
  ['ends where the next value is missing', [0, 0, -1], [0, 100], { y: 205, points: '0,205 24.5,205' }],
  ['without a value draws nothing', [10, -1, 10], [0, 100], undefined],
  ['that stays the same runs in the middle', [7, 7, 7], [7, 7], { y: 105, points: '0,105 24.5,105 49,105' }],
])('a line %s', (_, [before, value, after], [minValue, maxValue], line) => {
  const cell = {
    prevElement: point(before),
    currentElement: point(value),
    nextElement: point(after),
    minValue,
    maxValue,
  };
  expect(getLine(cell as ChartCell, 0)).toEqual(line);
});
