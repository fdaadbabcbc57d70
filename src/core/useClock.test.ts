import { act, renderHook } from '@testing-library/react';
import { useToday } from './useClock';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 28, 23, 59) }));

test.each([
  ['at midnight', () => jest.advanceTimersByTime(60_000)],
  [
    'when the customer returns to the app, before a late timer',
    () => {
      jest.setSystemTime(new Date(2026, 2, 29, 8));
      document.dispatchEvent(new Event('visibilitychange'));
    },
  ],
])('the current day changes %s', (_, wait) => {
  const { result } = renderHook(() => useToday());
  expect(result.current).toBe('28/03/2026');
  act(() => void wait());
  expect(result.current).toBe('29/03/2026');
});
