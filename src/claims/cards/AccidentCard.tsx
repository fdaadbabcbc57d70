import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { IconTextRow } from '@/ui/blocks/IconTextRow';
import { StatusCard } from '@/ui/blocks/StatusCard';
import { Images } from '@/ui/images';
import { Shimmer } from '@/ui/loading/Shimmer';
import { getView } from '@/ui/theme';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { PolicyNumber } from './PolicyNumber';

interface Props {
  /** Without a model, the card is a skeleton. */
  model?: AccidentModel;
  onPress: (accident: AccidentModel) => void;
  loading?: boolean;
}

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

export const AccidentCard = ({ model, onPress, loading = false }: Props) => {
  const { t } = useLocalization();
  if (loading || !model) return <Shimmer style={styles.skeleton} />;
  const { icon, insuranceTitle = '', insuranceNumber, num, date, gradient, resultTitle } = model;

  return (
    <StatusCard gradient={gradient} onPress={() => onPress(model)} status={resultTitle}>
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
    </StatusCard>
  );
};

const { spacingNormal, spacingSmall } = getView();

const styles = StyleSheet.create({
  skeleton: { height: 190, borderRadius: 8 },
  /** Wraps the claim number below the date if both don't fit in one row. */
  values: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacingNormal, rowGap: spacingSmall },
  value: { minWidth: '42%' },
});
