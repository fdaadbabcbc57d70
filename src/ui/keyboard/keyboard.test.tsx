import { render } from '@testing-library/react';
import { mockKeyboard } from './testing';
import { useKeyboardScroll } from './useKeyboardScroll';

jest.mock('@/platform/input/keyboard', () => jest.requireActual('../../platform/input/keyboard.ts'));

test('the spacer is as tall as the open keyboard, also on a rotated tablet', async () => {
  const moveKeyboard = mockKeyboard();
  const Form = () => useKeyboardScroll(50).renderKeyboardFiller();
  const { container } = render(<Form />);
  const height = () => getComputedStyle(container.firstElementChild!).height;

  expect(height()).toBe('50px');
  await moveKeyboard(534, 300);
  expect(height()).toBe('350px');
  await moveKeyboard(834);
  expect(height()).toBe('50px');
});
