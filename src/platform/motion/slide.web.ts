import type { ViewStyle } from 'react-native';

/** CSS animates the change. */
export const useSlide = (offset: number, duration: number, isSideways = false) =>
  ({
    transform: [isSideways ? { translateX: offset } : { translateY: offset }],
    transitionProperty: 'transform',
    transitionDuration: `${duration}ms`,
  }) as ViewStyle;
