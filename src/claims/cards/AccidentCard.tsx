import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { IconTextRow } from '@/ui/blocks/IconTextRow';
import { Images } from '@/ui/images';
import { Gradient } from '@/ui/layout/Gradient';
import { Shimmer } from '@/ui/loading/Shimmer';
import { Touchable } from '@/ui/press/Touchable';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import type { AccidentModel } from '../models/accident';
import { PolicyNumber } from './PolicyNumber';

interface Props {
  /** Without one, the card stands for a claim that is on its way. */
  model?: AccidentModel;
  onPress: (accident: AccidentModel) => void;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** White can't be read on this one. */
const [PALE] = colors.GRAY_GRADIENT;

const Value = ({
  title,
  spoken = title,
  value = '-',
}: {
  title: string;
  spoken?: string;
  value?: string;
}) => (
  <View accessibilityLabel={`${spoken}: ${value}`} style={styles.value}>
    <CardInfo description={value} noMoneyCurrency numberOfLines={1} title={`${title}:`} />
  </View>
);

export const AccidentCard = ({ model, onPress, loading = false, style }: Props) => {
  const { t } = useLocalization();
  if (loading || !model) return <Shimmer style={[styles.coming, style]} />;
  const { icon, insuranceTitle = '', insuranceNumber, num, date, gradient, resultTitle } = model;

  return (
    <Touchable onPress={() => onPress(model)} style={[styles.card, style]}>
      <View style={styles.content}>
        <IconTextRow
          description={num ? <PolicyNumber number={insuranceNumber} /> : undefined}
          icon={icon && Images[icon]}
          numberOfLines={2}
          title={insuranceTitle}
        />
        <View style={styles.values}>
          <Value title={t('insurances.accident_detail_date')} value={date} />
          <Value spoken="Numero sinistro" title={t('insurances.accident_detail_number')} value={num} />
        </View>
      </View>
      {gradient && (
        <Gradient colors={gradient} isVertical style={styles.band}>
          <Text
            maxFontSizeMultiplier={largestTitle}
            style={[styles.status, gradient[0] === PALE && styles.onPale]}
          >
            {resultTitle}
          </Text>
        </Gradient>
      )}
    </Touchable>
  );
};

const { shadow, spacingNormal, spacingSmall } = getView();
const radius = 8;

const styles = StyleSheet.create({
  coming: { height: 190, borderRadius: radius },
  card: { ...shadow, flexGrow: 1, borderRadius: radius, backgroundColor: colors.white },
  content: { flexGrow: 1, rowGap: spacingNormal, padding: spacingNormal },
  /** A number that finds no room beside the date goes under it. */
  values: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacingNormal, rowGap: spacingSmall },
  value: { minWidth: '42%' },
  band: {
    alignItems: 'center',
    padding: spacingSmall,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
  status: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  onPale: { color: colors.ultraDarkGray },
});
