import { Keyboard, type KeyboardMetrics } from 'react-native';

/** Tells where the keyboard stands each time it has come or gone. */
export const onKeyboardFrame = (listener: (frame: KeyboardMetrics) => void): (() => void) => {
  const subscriptions = (['keyboardDidShow', 'keyboardDidHide'] as const).map((event) =>
    Keyboard.addListener(event, ({ endCoordinates }) => listener(endCoordinates)),
  );
  return () => subscriptions.forEach((subscription) => subscription.remove());
};
