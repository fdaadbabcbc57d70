import { useCallback } from 'react';
import { View } from 'react-native';
import { screenHeight } from '@/ui/theme';
import { useKeyboard } from './useKeyboard';

/** Gives the spacer that lets the lowest field be scrolled above the keyboard. */
export const useKeyboardScroll = (offset = 0) => {
  const { height, screenY } = useKeyboard();
  // iOS tells the height of a keyboard that has gone too.
  const spacer = screenY === screenHeight ? offset : height + offset;

  // Lists draw again when their footer function changes.
  const renderKeyboardFiller = useCallback(() => <View style={{ height: spacer }} />, [spacer]);
  return { renderKeyboardFiller };
};
