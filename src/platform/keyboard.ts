import { Keyboard, type KeyboardMetrics } from 'react-native';

/** Reports the keyboard's position when it opens or closes. A closed keyboard has a height of 0. */
export const onKeyboardFrame = (listener: (frame: KeyboardMetrics) => void): (() => void) => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => listener(endCoordinates)),
    // An iPhone reports the height that the keyboard had.
    Keyboard.addListener('keyboardDidHide', ({ endCoordinates }) =>
      listener({ ...endCoordinates, height: 0 }),
    ),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};
