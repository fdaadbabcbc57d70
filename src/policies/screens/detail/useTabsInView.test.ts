import { act, renderHook } from '@testing-library/react';
import { useTabsInView } from './useTabsInView';

test('the tabs are in view once their buttons are on the screen, until the customer scrolls back', () => {
  const { result } = renderHook(() => useTabsInView());
  const at = (y: number) => ({ nativeEvent: { layout: { y } } }) as never;
  act(() => {
    result.current.onColumnLayout(at(800));
    result.current.onTabsLayout(at(300));
  });

  const isReachedAt = (y: number) => {
    act(() =>
      result.current.onScroll({
        nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 640 } },
      } as never),
    );
    return result.current.isReached;
  };
  expect([594, 595, 594].map(isReachedAt)).toEqual([false, true, false]);
});
