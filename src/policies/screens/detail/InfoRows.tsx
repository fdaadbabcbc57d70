import { StyleSheet, View } from 'react-native';
import type { HeaderRow } from '@/policies/model/detail/insuranceDetail';
import { CardInfo } from '@/ui/blocks/CardInfo';

interface Props {
  rows: HeaderRow[];
  /** None of the values is an amount. */
  noMoneyCurrency?: boolean;
}

/** Labels with their values, two side by side. */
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
  /** A long value takes the whole line, or it would be broken. */
  half: { minWidth: '50%', maxWidth: '100%', paddingRight: 8 },
  whole: { width: '100%' },
});
