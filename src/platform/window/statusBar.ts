import { type ColorValue, StatusBar, type StatusBarStyle } from 'react-native';
import { setStatusBarLook } from './statusBarLook';

export const paintStatusBar = (content: StatusBarStyle, background: ColorValue) => {
  setStatusBarLook({ content, background });
  StatusBar.setBarStyle(content, true);
};
