import { BackHandler } from 'react-native';
import { device } from './device';

/** Ends the app, and tells whether the system lets it: iOS doesn't. */
export const closeApp = () => {
  if (device.os === 'ios') return false;
  BackHandler.exitApp();
  return true;
};
