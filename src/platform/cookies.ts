import { Networking } from 'react-native';

declare module 'react-native' {
  /** Missing among the toolkit's types. */
  const Networking: { clearCookies: (callback: () => void) => void };
}

/** Forgets the cookies that calls and in-app pages share. Nobody waits for it: a phone may never answer. */
export const clearCookies = () => Networking.clearCookies(() => {});
