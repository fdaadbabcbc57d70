import { useCallback } from 'react';
import { View } from 'react-native';
import { makesRoom } from '@/platform/aboveKeyboard';
import { useKeyboard } from './useKeyboard';

/** Gives the spacer that lets the lowest field be scrolled above the keyboard; for use inside `AboveKeyboard`. */
export const useKeyboardScroll = (offset = 0) => {
  const { height } = useKeyboard();
  const covered = makesRoom ? 0 : height;
  const spacer = covered + offset;

  // Lists draw again when their footer function changes.
  const renderKeyboardFiller = useCallback(() => <View style={{ height: spacer }} />, [spacer]);
  return { renderKeyboardFiller, covered };
};
