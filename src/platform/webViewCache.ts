import { NativeModules } from 'react-native';
import { device } from './device';

/** Forgets what web pages left on the phone; iOS keeps nothing of them. */
export const cleanWebViewCache = () => {
  if (device.os === 'android') NativeModules.CacheManager.cleanWebViewCache();
};
