import { Keyboard, type KeyboardMetrics } from 'react-native';
import { device } from '../device';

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

/**
 * Ends the focus of a field when its keyboard closes, as iPhones do by themselves. Otherwise, a field isn't
 * validated after Android's back button has closed its keyboard. Returns the unsubscribe function.
 */
export const blurWithKeyboard = () => {
  if (device.os === 'ios') return;
  const subscription = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
  return () => subscription.remove();
};
