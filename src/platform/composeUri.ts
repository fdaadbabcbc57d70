import { device } from './device';

const SCHEME = 'file://';

/** A file of the app as each phone names it: Android by its path, iOS by its address. */
export const composeUri = (uri: string) => {
  if (device.os === 'android') return uri.replace(SCHEME, '');
  return uri.includes(SCHEME) ? uri : SCHEME + uri;
};
