import { Animated, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createShimmer } from '@/platform/motion/shimmer';
import { Images } from '@/ui/images';
import { colors, screenWidth } from '@/ui/theme';

const useSweep = createShimmer({ from: -200, to: screenWidth + 200, duration: 1500 });

/** Light that sweeps over an element while it loads. The parent has to clip it. */
export const ShimmerBlade = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Animated.Image source={Images.loader_blade} style={[styles.blade, style, useSweep()]} />
);

/** Grey placeholder of content that is loading. */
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
