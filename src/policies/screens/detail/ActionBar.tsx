import { Animated, Image, type ImageSourcePropType, type ImageStyle, StyleSheet } from 'react-native';
import { getTitleShadow } from '@/ui/buttons/titleShadow';
import { Images } from '@/ui/images';
import { ShimmerBlade } from '@/ui/loading/Shimmer';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { colors, fonts } from '@/ui/theme';

interface Props {
  title: string;
  icon: ImageSourcePropType;
  /** Animates the icon, for example while refreshing. */
  iconStyle?: Animated.WithAnimatedValue<ImageStyle>;
  backgroundColor: string;
  color?: string;
  /** Shows an arrow, for bars that open another screen. */
  hasArrow?: boolean;
  /** Shows the shimmer and disables the bar. */
  onLoad?: boolean;
  disabled?: boolean;
  accessibilityHint: string;
  onPress: () => void;
}

/** Full-width button with an icon and a single line of text. */
export const ActionBar = ({
  title,
  icon,
  iconStyle,
  backgroundColor,
  color = colors.white,
  hasArrow = true,
  onLoad = false,
  disabled = false,
  accessibilityHint,
  onPress,
}: Props) => {
  const tint = onLoad ? colors.ultraLightBlue : color;

  return (
    <Touchable
      accessibilityHint={accessibilityHint}
      accessibilityLabel={title}
      accessibilityState={{ busy: onLoad }}
      disabled={disabled || onLoad}
      onPress={onPress}
      style={[styles.bar, { backgroundColor }]}
    >
      <Animated.Image source={icon} style={[styles.icon, { tintColor: tint }, iconStyle]} />
      <FittingText
        maxFontSizeMultiplier={maxTitleFontScale}
        numberOfLines={1}
        style={[styles.title, { color: tint }, getTitleShadow({ backgroundColor }, { color: tint })]}
      >
        {title}
      </FittingText>
      {hasArrow && <Image source={Images.ic_next} style={[styles.arrow, { tintColor: tint }]} />}
      {onLoad && <ShimmerBlade style={styles.blade} />}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    overflow: 'hidden',
    padding: 12,
    borderRadius: 8,
  },
  icon: { width: 31, height: 31, resizeMode: 'contain' },
  title: { flex: 1, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  arrow: { width: 20, height: 20, resizeMode: 'contain' },
  blade: { position: 'absolute', width: 200, opacity: 0.5 },
});
