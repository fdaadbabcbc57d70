import { BackHandler } from 'react-native';

/**
 * Subscribes to Android's back button. The last handler is called first, and returns true if it has handled
 * the press. Returns the unsubscribe function.
 */
export const onHardwareBack = (handler: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
