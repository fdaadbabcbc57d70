import { BackHandler } from 'react-native';

/**
 * Android's back button. The handler that came last is asked first; one that answers true has dealt with it.
 * Returns the function that takes the handler away.
 */
export const onHardwareBack = (handler: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
