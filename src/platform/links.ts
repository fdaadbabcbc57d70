import { Linking } from 'react-native';

/** Hands the address to the phone: another app, the dialler, the browser. Rejects when nothing opens it. */
export const open = (url: string): Promise<unknown> => Linking.openURL(url);

/** The phone's own page of settings for this app. */
export const openSettings = () => void Linking.openSettings();

/** The link that started the app. */
export const getInitialUrl = () => Linking.getInitialURL();

/** Reports the links opened towards the running app, until the returned function is called. */
export const onUrl = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
