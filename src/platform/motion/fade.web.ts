import type { ViewStyle } from 'react-native';

/** CSS animates the change. */
export const useFade = (opacity: number, duration: number) =>
  ({ opacity, transitionProperty: 'opacity', transitionDuration: `${duration}ms` }) as ViewStyle;
