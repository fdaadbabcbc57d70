import { Image, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { Gradient } from '@/ui/layout/Gradient';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import type { PlanCard } from './plans';

interface Props extends Pick<PlanCard, 'title' | 'investments' | 'allocations'> {
  disabled?: boolean;
}

/** White text isn't readable on grey. */
const looks = {
  on: { gradient: colors.BLUE_WEB_GRADIENT, color: colors.white },
  off: { gradient: colors.DARK_GRAY_GRADIENT, color: colors.ultraDarkGray },
};

const Bullets = ({ texts, color }: { texts: string[]; color: string }) =>
  texts.map((text) => (
    <View key={text} style={styles.row}>
      <View style={[styles.bullet, { backgroundColor: color }]} />
      <HighlightedText
        maxFontSizeMultiplier={maxTitleFontScale}
        style={[styles.text, { color }]}
        text={text}
      />
    </View>
  ));

/** Investments that suit a score, and the customer's current ones among them. */
export const FinancialPlanCard = ({ title, investments, allocations, disabled = true }: Props) => {
  const { t } = useLocalization();
  const { gradient, color } = looks[disabled ? 'off' : 'on'];
  const block = { colors: gradient, isVertical: true, locations: [0.5, 1] };

  return (
    <View style={styles.card}>
      <Gradient {...block} style={[styles.block, styles.plan]}>
        <Image source={Images.logo_savings} style={styles.picture} />
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={[styles.title, { color }]}>
          {title}
        </Text>
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={[styles.heading, { color }]}>
          {t('iorp.iorp_questionnaire_financial_plan_card_list_title')}
        </Text>
        <Bullets color={color} texts={investments} />
      </Gradient>
      {allocations.length > 0 && (
        <Gradient {...block} style={[styles.block, styles.allocations]}>
          <Text maxFontSizeMultiplier={maxTitleFontScale} style={[styles.title, { color }]}>
            {t('iorp.iorp_questionnaire_plan_investment_allocations')}
          </Text>
          <Bullets color={color} texts={allocations} />
        </Gradient>
      )}
    </View>
  );
};

const { shadow } = getView();

const styles = StyleSheet.create({
  card: { rowGap: 16 },
  block: { ...shadow, rowGap: 8, padding: 16, borderRadius: 8 },
  plan: { minHeight: 213 },
  allocations: { minHeight: 100 },
  picture: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 72,
    height: 72,
    resizeMode: 'contain',
    opacity: 0.2,
  },
  title: { fontFamily: fonts.regular, fontSize: fonts.h5Size },
  heading: { fontFamily: fonts.bold, fontSize: fonts.h3_5Size },
  row: { flexDirection: 'row', columnGap: 8 },
  /** Aligned with the first line of text. */
  bullet: { width: 5, height: 5, marginTop: 10 },
  text: { flexShrink: 1, fontSize: fonts.h5Size },
});
