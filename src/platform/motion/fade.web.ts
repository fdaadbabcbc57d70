import type { ViewStyle } from 'react-native';

/** The browser fades by itself. */
export const useFade = (opacity: number, duration: number) =>
  ({ opacity, transitionProperty: 'opacity', transitionDuration: `${duration}ms` }) as ViewStyle;
