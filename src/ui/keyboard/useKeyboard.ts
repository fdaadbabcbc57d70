import { useEffect, useState } from 'react';
import type { KeyboardMetrics } from 'react-native';
import { onKeyboardFrame } from '@/platform/input/keyboard';
import { screenHeight, screenWidth } from '@/ui/theme';

const closed: KeyboardMetrics = { screenX: screenWidth, screenY: screenHeight, width: 0, height: 0 };

export const useKeyboard = () => {
  const [frame, setFrame] = useState(closed);
  useEffect(() => onKeyboardFrame(setFrame), []);
  return frame;
};
