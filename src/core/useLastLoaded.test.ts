import { renderHook } from '@testing-library/react';
import { useLastLoaded } from './useLastLoaded';

test('the last loaded value stays until the reload ends', () => {
  const { result, rerender } = renderHook(({ value, isLoading }) => useLastLoaded(value, isLoading), {
    initialProps: { value: 'none', isLoading: true },
  });
  const next = (value: string, isLoading: boolean) => {
    rerender({ value, isLoading });
    return result.current;
  };
  expect(result.current).toBeUndefined();
  expect([next('old', false), next('none', true), next('new', false), next('none', true)]).toEqual([
    'old',
    'old',
    'new',
    'new',
  ]);
});
