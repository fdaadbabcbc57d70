import { Keyboard } from 'react-native';

/**
 * Ends the focus of a field when its keyboard closes. Without it, a field that the customer leaves by Android's
 * back button keeps the focus, and isn't validated. Returns the unsubscribe function.
 */
export const blurWithKeyboard = () => {
  const subscription = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
  return () => subscription.remove();
};
