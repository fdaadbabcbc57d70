import { Linking } from 'react-native';

/**
 * Opens the address outside the app: in another app, the dialler or the browser. Rejects if nothing can open
 * it.
 */
export const open = (url: string): Promise<unknown> => Linking.openURL(url);

/** Opens the phone's settings for this app. */
export const openSettings = () => void Linking.openSettings();

/** The link that started the app, if any. */
export const getInitialUrl = () => Linking.getInitialURL();

/** Reports links opened while the app is running. Returns the unsubscribe function. */
export const onUrl = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
