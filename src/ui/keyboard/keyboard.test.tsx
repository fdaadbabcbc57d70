import { act, render } from '@testing-library/react';
import { Keyboard, type KeyboardEvent, type KeyboardEventName } from 'react-native';
import { useKeyboardScroll } from './useKeyboardScroll';

jest.mock('@/platform/keyboard', () => jest.requireActual('../../platform/keyboard.ts'));

test('the spacer is as tall as the open keyboard, also on a tablet that was turned', () => {
  const listeners: Partial<Record<KeyboardEventName, (event: KeyboardEvent) => void>> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener;
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>;
  });
  const tell = (name: KeyboardEventName, screenY: number) =>
    act(() => listeners[name]?.({ endCoordinates: { height: 300, screenY } } as KeyboardEvent));

  const Form = () => useKeyboardScroll(50).renderKeyboardFiller();
  const { container } = render(<Form />);
  const height = () => getComputedStyle(container.firstElementChild!).height;

  expect(height()).toBe('50px');
  tell('keyboardDidShow', 534);
  expect(height()).toBe('350px');
  tell('keyboardDidHide', 834);
  expect(height()).toBe('50px');
});
