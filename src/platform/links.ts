import { Linking } from 'react-native';

export const canOpen = (url: string) => Linking.canOpenURL(url);

/** Hands the address to the phone: another app, the dialler, the browser. */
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
