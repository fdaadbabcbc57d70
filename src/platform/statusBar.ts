import { useSyncExternalStore } from 'react';
import { type ColorValue, StatusBar, type StatusBarStyle } from 'react-native';
import { device } from './device';
import { createSignal } from './signal';

const { tell, listen } = createSignal();
let painted: ColorValue | undefined;

/** Only Android paints behind the bar. */
export const paintStatusBar = (content: StatusBarStyle, background: ColorValue) => {
  if (device.os === 'android') {
    // Has no effect where the app's window reaches behind the bar: `useStatusBarColor` paints it there.
    StatusBar.setBackgroundColor(background, true);
    painted = background;
    tell();
  }
  StatusBar.setBarStyle(content, true);
};

export const useStatusBarColor = () => useSyncExternalStore(listen, () => painted);
