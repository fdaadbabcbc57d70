import { type ColorValue, StatusBar, type StatusBarStyle } from 'react-native';
import { device } from './device';
import { setStatusBarColor } from './statusBarColor';

/** Only Android has a coloured area behind the status bar. */
export const paintStatusBar = (content: StatusBarStyle, background: ColorValue) => {
  if (device.os === 'android') {
    // Without edge-to-edge, the system paints this area; otherwise the app does.
    StatusBar.setBackgroundColor(background, true);
    setStatusBarColor(background);
  }
  StatusBar.setBarStyle(content, true);
};
