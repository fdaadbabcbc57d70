import { BackHandler } from 'react-native';
import { device } from '../device';

/** Returns false on iOS, where an app can't close itself. */
export const closeApp = () => {
  if (device.os === 'ios') return false;
  BackHandler.exitApp();
  return true;
};
