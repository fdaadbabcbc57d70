import { StyleSheet, type ViewStyle } from 'react-native';

interface Timing {
  animationDuration?: string;
  animationIterationCount?: 'infinite';
  animationTimingFunction?: string;
  animationFillMode?: 'both';
}

/** A style by which the browser moves an element on its own, without the script. */
export const cssAnimation = (frames: { from: object; to?: object }, timing?: Timing) => {
  // Not in a list, they would be lost on an `Animated.View`.
  const animationKeyframes = [frames];
  return StyleSheet.create({ motion: { animationKeyframes, ...timing } as ViewStyle }).motion;
};
