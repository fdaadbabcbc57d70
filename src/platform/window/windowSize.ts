import { Dimensions, type LayoutChangeEvent, type LayoutRectangle } from 'react-native';
import { onForeground } from '../lifecycle/appState';
import { getScreenSize } from './screenSize';

const setWindowSize = ({ width, height }: LayoutRectangle) => {
  const screen = getScreenSize();
  // A rotated window is larger than the known screen or, beside another app, as high as that was wide.
  const isRotated = width > screen.width || height > screen.height || height === screen.width;
  Dimensions.set({
    window: { ...Dimensions.get('window'), width, height },
    screen: isRotated ? { ...screen, width: screen.height, height: screen.width } : screen,
  });
};

let cancelUpdate = () => {};

/**
 * Takes the size of the window from the outermost view of an iPad or iPhone: React Native doesn't report it
 * while the customer resizes the window, or unfolds the phone.
 */
export const onWindowLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
  cancelUpdate();
  // In the background, iPads also rotate the app for a moment, for the pictures in the app switcher.
  cancelUpdate = onForeground(() => setWindowSize(layout));
};
