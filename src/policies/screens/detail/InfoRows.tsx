import { StyleSheet, View } from 'react-native';
import type { HeaderRow } from '@/policies/model/detail/insuranceDetail';
import { CardInfo } from '@/ui/blocks/CardInfo';

/** Labels with their values, two side by side. */
export const InfoRows = ({ rows }: { rows: HeaderRow[] }) => (
  <View style={styles.rows}>
    {rows.map(({ label, value, values, unique, loading }, index) => (
      <CardInfo
        key={index}
        description={value}
        descriptions={values}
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
