import { StyleSheet, type ViewStyle } from 'react-native';

interface Timing {
  animationDuration?: string;
  animationIterationCount?: 'infinite';
  animationTimingFunction?: string;
  animationFillMode?: 'both';
}

/** Creates a style that the browser animates without JavaScript. */
export const cssAnimation = (frames: { from: object; to?: object }, timing?: Timing) => {
  // An `Animated.View` would lose them if they weren't in an array.
  const animationKeyframes = [frames];
  return StyleSheet.create({ motion: { animationKeyframes, ...timing } as ViewStyle }).motion;
};
