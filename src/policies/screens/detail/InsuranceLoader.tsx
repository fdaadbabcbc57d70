import { StyleSheet, View } from 'react-native';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Shimmer } from '@/ui/loading/Shimmer';
import { getColumns } from './columns.styles';

/** Skeleton of a policy's page. */
export const InsuranceLoader = () => {
  const { isTabletView } = useFluidLayout();
  const columns = getColumns(isTabletView);

  const pair = (
    <View style={styles.pair}>
      <Shimmer style={styles.label} />
      <Shimmer style={styles.value} />
    </View>
  );
  const pairs = (
    <View style={styles.row}>
      {pair}
      {pair}
    </View>
  );

  return (
    <View style={[columns.page, styles.page]}>
      <View style={columns.left}>
        <View style={[styles.row, styles.header]}>
          <Shimmer style={styles.icon} />
          <Shimmer style={styles.name} />
        </View>
        {pairs}
        {pairs}
        <Shimmer style={styles.card} />
      </View>
      <View style={[columns.right, styles.row]}>
        <Shimmer style={styles.tab} />
        <Shimmer style={styles.tab} />
        <Shimmer style={styles.tab} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', columnGap: 16 },
  header: { width: '80%', alignItems: 'center' },
  icon: { width: 44, height: 44, borderRadius: 22 },
  name: { flex: 1, height: 40, borderRadius: 4 },
  pair: { flex: 1, rowGap: 8 },
  label: { width: 100, height: 20, borderRadius: 4 },
  value: { width: 130, height: 20, borderRadius: 4 },
  card: { height: 233, borderRadius: 8 },
  tab: { width: 116, height: 133, borderRadius: 8 },
});
