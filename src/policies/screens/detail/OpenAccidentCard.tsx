import { Image, StyleSheet, View } from 'react-native';
import { showAccidentDetail } from '@/claims/detail/showAccidentDetail';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Gradient } from '@/ui/layout/Gradient';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { whiteOnColor } from '@/ui/text/whiteOnColor';
import { colors, fonts } from '@/ui/theme';

export const CARD_HEIGHT = 213;

/** Card of an open claim, which opens its detail. */
export const OpenAccidentCard = ({ accident }: { accident: AccidentModel }) => {
  const { t } = useLocalization();
  const title = t('insurances.your_accident');
  const subTitle = t('insurances.have_open_accident');
  const description = t('insurances.verify_accident');

  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.show_detail_of'), title)}
      accessibilityLabel={[title, subTitle, description].join(' ')}
      onPress={() => showAccidentDetail(accident)}
    >
      <Gradient colors={colors.YELLOW_GRADIENT} style={styles.card}>
        <Image source={Images.ic_error} style={styles.picture} />
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={[styles.title, styles.right]}>
          {title}
        </Text>
        <View>
          <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.title}>
            {subTitle}
          </Text>
          <Text maxFontSizeMultiplier={maxTitleFontScale} numberOfLines={1} style={styles.description}>
            {description}
          </Text>
        </View>
      </Gradient>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    justifyContent: 'space-between',
    overflow: 'hidden',
    padding: 16,
    borderRadius: 8,
  },
  picture: { position: 'absolute', right: -40, bottom: -40 },
  title: { ...whiteOnColor, fontFamily: fonts.bold, fontSize: fonts.h3Size },
  right: { textAlign: 'right' },
  description: { ...whiteOnColor, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});
