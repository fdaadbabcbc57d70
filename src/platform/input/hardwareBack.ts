import { BackHandler } from './backHandler';

/**
 * Subscribes to Android's back button. The last handler is called first, and returns true if it has handled
 * the press. Returns the unsubscribe function.
 */
export const onHardwareBack = (handler: () => boolean): (() => void) => {
  // A new function each time: `BackHandler` keeps the same one only once, for all its subscribers.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler());
  return () => subscription.remove();
};
