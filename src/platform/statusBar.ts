import { type ColorValue, StatusBar, type StatusBarStyle } from 'react-native';
import { setStatusBarColor } from './statusBarColor';

export const paintStatusBar = (content: StatusBarStyle, background: ColorValue) => {
  setStatusBarColor(background);
  StatusBar.setBarStyle(content, true);
};
