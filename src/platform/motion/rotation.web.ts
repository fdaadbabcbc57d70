import type { ViewStyle } from 'react-native';

/** The browser turns by itself. */
export const useRotation = (degrees: number, duration: number) =>
  ({
    transform: [{ rotate: `${degrees}deg` }],
    transitionProperty: 'transform',
    transitionDuration: `${duration}ms`,
  }) as ViewStyle;
