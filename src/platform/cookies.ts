import { Networking } from 'react-native';

declare module 'react-native' {
  /** Missing in React Native's types. */
  const Networking: { clearCookies: (callback: () => void) => void };
}

/**
 * Clears the cookies shared by backend calls and web views. There is nothing to await: some phones never call
 * back.
 */
export const clearCookies = () => Networking.clearCookies(() => {});
