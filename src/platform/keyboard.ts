import { Keyboard, type KeyboardMetrics } from 'react-native';

/** Tells where the keyboard stands each time it has come or gone; one that has gone has no height. */
export const onKeyboardFrame = (listener: (frame: KeyboardMetrics) => void): (() => void) => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => listener(endCoordinates)),
    // An iPhone tells how high it was.
    Keyboard.addListener('keyboardDidHide', ({ endCoordinates }) =>
      listener({ ...endCoordinates, height: 0 }),
    ),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};
