import { Animated, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createShimmer } from '@/platform/motion/shimmer';
import { Images } from '@/ui/images';
import { colors, screenWidth } from '@/ui/theme';

const useSweep = createShimmer({ from: -200, to: screenWidth + 200, duration: 1500 });

/** The light that crosses whatever is loading; what it lies in clips it. */
export const ShimmerBlade = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Animated.Image source={Images.loader_blade} style={[styles.blade, style, useSweep()]} />
);

/** A grey block that stands for something still on its way. */
export const Shimmer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.block, style]}>
    <ShimmerBlade style={styles.whole} />
  </View>
);

const styles = StyleSheet.create({
  block: { backgroundColor: colors.grayBorder, overflow: 'hidden' },
  blade: { width: 100, height: 100, resizeMode: 'stretch' },
  whole: { height: '100%' },
});
