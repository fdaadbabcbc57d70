import { renderHook } from '@testing-library/react';
import type * as Phone from './snapScroll';

const { useSnapScroll } = jest.requireActual<typeof Phone>('./snapScroll.ts');

test.each([
  ['before the first step', -60, 0],
  ['near a step', 140, 3],
  ['behind the last step', 560, 10],
])('a list that is released %s', (_, x, expected) => {
  const onStop = jest.fn();
  const { onScrollEndDrag } = renderHook(() => useSnapScroll({ current: null }, 50, 11, onStop)).result
    .current;
  const nativeEvent = {
    contentOffset: { x },
    contentSize: { width: 900 },
    layoutMeasurement: { width: 400 },
  };
  onScrollEndDrag({ nativeEvent } as never);
  expect(onStop).toHaveBeenCalledWith(expected);
});

test('a long list stops at its last cell on a screen with a fractional density', () => {
  const density = 2.625;
  const { result } = renderHook(() => useSnapScroll({ current: null }, 49, 301, () => {}));
  // Android cuts what it gets to whole pixels.
  const stop = Math.trunc(result.current.snapToOffsets[300] * density);
  expect(Math.abs(stop - 300 * 49 * density)).toBeLessThan(1);
});
