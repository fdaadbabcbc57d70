import { NativeModules } from 'react-native';

/** Deletes what web pages stored on the phone. */
export const cleanWebViewCache = () => NativeModules.CacheManager.cleanWebViewCache();
