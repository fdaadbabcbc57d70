import { useCallback } from 'react';
import { View } from 'react-native';
import { makesRoom } from '@/platform/input/aboveKeyboard';
import { useKeyboard } from './useKeyboard';

/**
 * Spacer at the end of a list, so that the last field can be scrolled above the keyboard. Use it inside
 * `AboveKeyboard`.
 */
export const useKeyboardScroll = (offset = 0) => {
  const { height } = useKeyboard();
  const covered = makesRoom ? 0 : height;
  const spacer = covered + offset;

  // Lists re-render when their footer function changes.
  const renderKeyboardFiller = useCallback(() => <View style={{ height: spacer }} />, [spacer]);
  return { renderKeyboardFiller, covered };
};
