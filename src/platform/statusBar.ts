import { type ColorValue, StatusBar, type StatusBarStyle } from 'react-native';
import { device } from './device';

/** Only Android paints behind the bar. */
export const paintStatusBar = (content: StatusBarStyle, background: ColorValue) => {
  if (device.os === 'android') StatusBar.setBackgroundColor(background, true);
  StatusBar.setBarStyle(content, true);
};
