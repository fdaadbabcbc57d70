import { useCallback } from 'react';
import { View } from 'react-native';
import { useKeyboard } from './useKeyboard';

/** Gives the spacer that lets the lowest field be scrolled above the keyboard. */
export const useKeyboardScroll = (offset = 0) => {
  const spacer = useKeyboard().height + offset;

  // Lists draw again when their footer function changes.
  const renderKeyboardFiller = useCallback(() => <View style={{ height: spacer }} />, [spacer]);
  return { renderKeyboardFiller };
};
