import { act } from '@testing-library/react';
import { Keyboard, type KeyboardEvent } from 'react-native';

interface Listener {
  (event: KeyboardEvent): void;
}

/** Layouts are measured asynchronously. */
export const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/**
 * Mocks the keyboard. The returned function opens it with its top at `screenY`, or closes it if `height` is
 * 0.
 */
export const mockKeyboard = () => {
  const listeners = { keyboardDidShow: new Set<Listener>(), keyboardDidHide: new Set<Listener>() };
  const isVisible = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(false);
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name as keyof typeof listeners].add(listener);
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>;
  });

  return async (screenY: number, height = 0) => {
    isVisible.mockReturnValue(height > 0);
    const event = { endCoordinates: { height, screenY } } as KeyboardEvent;
    const notified = listeners[height > 0 ? 'keyboardDidShow' : 'keyboardDidHide'];
    act(() => notified.forEach((listener) => listener(event)));
    await settle();
  };
};
