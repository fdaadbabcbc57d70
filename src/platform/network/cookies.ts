import { Networking } from 'react-native';

/**
 * Clears the cookies shared by backend calls and web views. There is nothing to await: some phones never call
 * back.
 */
export const clearCookies = () => Networking.clearCookies(() => {});
