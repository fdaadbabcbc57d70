import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Shimmer } from '@/ui/loading/Shimmer';
import { getView } from '@/ui/theme';

/** Stands for a policy that is on its way. */
export const InsuranceLoader = () => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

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
    <View style={styles.page}>
      <View style={[styles.row, styles.header]}>
        <Shimmer style={styles.icon} />
        <Shimmer style={styles.name} />
      </View>
      {pairs}
      {pairs}
      <Shimmer style={styles.card} />
      <View style={styles.row}>
        <Shimmer style={styles.tab} />
        <Shimmer style={styles.tab} />
        <Shimmer style={styles.tab} />
      </View>
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingBig, spacingSmall, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { flex: 1, overflow: 'hidden', rowGap: spacingBig, padding: paddingCorner },
    row: { flexDirection: 'row', columnGap: spacingNormal },
    header: { width: '80%', alignItems: 'center' },
    icon: { width: 44, height: 44, borderRadius: 22 },
    name: { flex: 1, height: 40, borderRadius: 4 },
    pair: { flex: 1, rowGap: spacingSmall },
    label: { width: 100, height: 20, borderRadius: 4 },
    value: { width: 130, height: 20, borderRadius: 4 },
    card: { height: 233, borderRadius: 8 },
    tab: { width: 116, height: 133, borderRadius: 8 },
  });
});
