import { Linking } from 'react-native';
import { device } from '../device';
import { isNewStart } from './isNewStart';

/**
 * Opens the address outside the app: in another app, the dialler or the browser. Rejects if nothing can open
 * it.
 */
export const open = (url: string): Promise<unknown> => Linking.openURL(url);

/** Opens the phone's settings for this app. */
export const openSettings = () => void Linking.openSettings();

/**
 * The link that started the app, if any. When Android restarts the app from the recent apps, it repeats the
 * link as if it had been opened again. So the same link counts only once a day, unless the app was started
 * without a link in between.
 */
export const getInitialUrl = async () => {
  const url = await Linking.getInitialURL();
  if (device.os === 'ios') return url;
  return (await isNewStart('link', `${url} ${new Date().toDateString()}`)) ? url : null;
};

/** Reports links opened while the app is running. Returns the unsubscribe function. */
export const onUrl = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
