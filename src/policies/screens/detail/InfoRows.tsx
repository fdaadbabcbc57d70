import { StyleSheet, View } from 'react-native';
import type { HeaderRow } from '@/policies/model/detail/insuranceDetail';
import { CardInfo } from '@/ui/blocks/CardInfo';

interface Props {
  rows: HeaderRow[];
  /** Shows the values without a currency sign. */
  noMoneyCurrency?: boolean;
}

/** Labels with their values, in two columns. */
export const InfoRows = ({ rows, noMoneyCurrency }: Props) => (
  <View style={styles.rows}>
    {rows.map(({ label, value, values, unique, loading }, index) => (
      <CardInfo
        key={index}
        description={value}
        descriptions={values}
        noMoneyCurrency={noMoneyCurrency}
        numberOfLines={2}
        onLoad={loading}
        style={[styles.half, unique && styles.whole]}
        title={label}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  /** Long values take the full width instead of breaking. */
  half: { minWidth: '50%', maxWidth: '100%', paddingRight: 8 },
  whole: { width: '100%' },
});
