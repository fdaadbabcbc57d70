/*
 * Draws a service as a round picture with its name below, both inside one touchable. The card has
 * no state: `active` decides how the disc and picture look, while `onLoad` adds the shimmer,
 * changes the title colour and blocks presses.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ShimmerBlade } from '@/ui/loading/Shimmer';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { colors, fonts } from '@/ui/theme';

interface Props {
  title: string;
  image: ImageSourcePropType;
  /**
   * An inactive card looks faded but can still be pressed, so `onPress` has to deal with a service
   * that isn't available.
   */
  active: boolean;
  /**
   * A flag, not a callback: true while the service is loading.
   */
  onLoad: boolean;
  accessibilityHint?: string;
  onPress: () => void;
}

/** A service as a white circle with its name below. */
export const CircularServiceCard = ({ title, image, active, onLoad, accessibilityHint, onPress }: Props) => (
  <Touchable
    accessibilityHint={accessibilityHint}
    accessibilityLabel={title}
    accessibilityState={{ busy: onLoad }}
    disabled={onLoad}
    onPress={onPress}
    style={styles.card}
  >
    <View style={[styles.disc, !active && styles.inactive]}>
      <Image source={image} style={[styles.picture, !active && styles.faded]} />
      {onLoad && <ShimmerBlade style={styles.blade} />}
    </View>
    <FittingText
      maxFontSizeMultiplier={maxTitleFontScale}
      style={[styles.title, onLoad && { color: colors.ultraLightBlue }]}
    >
      {title}
    </FittingText>
  </Touchable>
);

/**
 * The shimmer blade is 200 wide and the disc 80, so the disc has to clip its content. The radius
 * of 40 is half the disc's size and must change with it.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', rowGap: 10 },
  disc: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 40,
    backgroundColor: colors.white,
  },
  inactive: { borderWidth: 1, borderColor: colors.ultraLightBlue, backgroundColor: 'transparent' },
  picture: { width: 44, height: 44, resizeMode: 'contain' },
  faded: { tintColor: colors.ultraLightBlue },
  blade: { position: 'absolute', width: 200, height: 80, tintColor: colors.ultraLightBlue },
  title: {
    alignSelf: 'stretch',
    color: colors.white,
    fontFamily: fonts.bold,
    fontSize: fonts.h6Size,
    textAlign: 'center',
  },
});
