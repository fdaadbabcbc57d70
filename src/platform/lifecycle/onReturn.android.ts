import { AppState } from 'react-native';

/** Also reports a return from the quick settings: they cover the app, but it stays in the foreground. */
export const onReturn = (listener: () => void) => {
  const subscription = AppState.addEventListener('focus', () => listener());
  return () => subscription.remove();
};
