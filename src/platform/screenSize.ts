import { Dimensions, type LayoutChangeEvent } from 'react-native';
import { device } from './device';
import { shell } from './shell';

export const getScreenSize = () => Dimensions.get('screen');

/**
 * Takes the size of the window from the outermost view of an iPad: React Native doesn't report it while the customer
 * resizes the window. On Android, this view also shrinks when the keyboard opens.
 */
export const onWindowLayout = ({ nativeEvent }: LayoutChangeEvent) => {
  if (device.os !== 'ios' || !shell.isTablet) return;
  const { width, height } = nativeEvent.layout;
  const screen = Dimensions.get('screen');
  // Only an iPad that has just been rotated has a window that is larger than the known screen.
  const isRotated = width > screen.width || height > screen.height;
  Dimensions.set({
    window: { ...Dimensions.get('window'), width, height },
    screen: isRotated ? { ...screen, width: screen.height, height: screen.width } : screen,
  });
};
