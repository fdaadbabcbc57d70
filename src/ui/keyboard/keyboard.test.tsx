import { act, render } from '@testing-library/react';
import type { KeyboardMetrics } from 'react-native';
import { screenHeight } from '@/ui/theme';
import { useKeyboardScroll } from './useKeyboardScroll';

let keyboard: (frame: Partial<KeyboardMetrics>) => void;
jest.mock('@/platform/keyboard', () => ({
  onKeyboardFrame: (listener: typeof keyboard) => {
    keyboard = listener;
    return () => {};
  },
}));

test('the spacer is as tall as the open keyboard', () => {
  const Form = () => useKeyboardScroll(50).renderKeyboardFiller();
  const { container } = render(<Form />);
  const height = () => getComputedStyle(container.firstElementChild!).height;

  expect(height()).toBe('50px');
  act(() => keyboard({ height: 300, screenY: screenHeight - 300 }));
  expect(height()).toBe('350px');
  // iOS still tells the height of a keyboard that has gone.
  act(() => keyboard({ height: 300, screenY: screenHeight }));
  expect(height()).toBe('50px');
});
