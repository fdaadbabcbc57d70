import { Animated, type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useProgressTransition } from '@/platform/motion/progressTransition';

interface Props {
  /** From 0 to 1. */
  progress: number;
  /** Full width by default. */
  width?: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  color: ColorValue;
  unfilledColor?: ColorValue;
  borderRadius?: number;
  borderWidth?: number;
  /** Duration of the animation to a new progress, in ms. */
  duration?: number;
  /** Width of the bar that is visible before there is any progress. */
  stub?: number;
}

export const ProgressBar = ({
  progress,
  width,
  height,
  style,
  color,
  unfilledColor,
  borderRadius,
  borderWidth,
  duration = 1000,
  stub,
}: Props) => {
  const { track, bar } = useProgressTransition({ progress, duration, stub });

  return (
    <View
      {...track}
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(progress * 100)}
      style={[
        styles.track,
        { backgroundColor: unfilledColor, borderRadius, borderWidth, height, width },
        style,
      ]}
    >
      <Animated.View style={[styles.bar, { backgroundColor: color, borderRadius }, bar]} />
    </View>
  );
};

const styles = StyleSheet.create({ track: { overflow: 'hidden' }, bar: { height: '100%' } });
