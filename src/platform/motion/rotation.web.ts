import type { ViewStyle } from 'react-native';

/** CSS animates the change. */
export const useRotation = (degrees: number, duration: number) =>
  ({
    transform: [{ rotate: `${degrees}deg` }],
    transitionProperty: 'transform',
    transitionDuration: `${duration}ms`,
  }) as ViewStyle;
