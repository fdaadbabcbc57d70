import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

export type AnimationDocument = AnimationObject;

export interface AnimationProps {
  source: AnimationDocument;
  style?: StyleProp<ViewStyle>;
}

/** Loops the animation. With reduced motion, it shows the first frame only. */
export const Animation = ({ source, style }: AnimationProps) => (
  <LottieView autoPlay={!useReducedMotion()} loop source={source} style={style} />
);
