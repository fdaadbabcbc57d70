import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { isNotch } from '@/core/configuration/native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { type Tour, TourTooltip } from '@/ui/tour/TourTooltip';

interface Props {
  title: string;
  image?: ImageSourcePropType;
  disabled?: boolean;
  onPress: () => void;
  tour?: Tour;
}

const steps = [
  'insuranceTutorialFooterStep',
  'insuranceCarLearnFooterStep',
  'insuranceHealthLearnFooterStep',
  'insuranceHomeLearnFooterStep',
] as const;

const HEIGHT = 60;

/** Room for the phone's own bar. */
const MARGIN = isNotch() ? 30 : 0;

/** Full-width button below a page. */
export const FooterButton = ({ title, image, disabled = false, onPress, tour }: Props) => {
  const { t } = useLocalization();

  const button = (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.navigate_to'), title)}
      accessibilityLabel={title}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      <View style={[styles.content, disabled && styles.disabled]}>
        {image && <Image source={image} style={styles.image} />}
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.title}>
          {title}
        </Text>
      </View>
    </Touchable>
  );

  return (
    <View style={styles.bar}>
      {tour ? (
        <TourTooltip onPress={disabled ? undefined : onPress} steps={steps} tour={tour}>
          {button}
        </TourTooltip>
      ) : (
        button
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: colors.bk2 },
  button: {
    height: HEIGHT + MARGIN - 1,
    justifyContent: 'center',
    paddingBottom: MARGIN,
    backgroundColor: colors.white,
    // Keeps the focus ring inside the button: the edge of the screen would cut it off.
    outlineOffset: -2,
  },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  disabled: { opacity: 0.2 },
  image: { width: 26, height: 26, resizeMode: 'contain', tintColor: colors.blue_web },
  title: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h5Size },
});
