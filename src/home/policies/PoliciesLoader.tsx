import { Animated, StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { createShimmer } from '@/platform/motion/shimmer';
import { getStyles as getTabStyles, getTabSize } from '@/policies/screens/tabs/TabViewButton.styles';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, getView, screenWidth } from '@/ui/theme';

const useSweep = createShimmer({ from: -60, to: screenWidth + 60, duration: 1000 });

const Blade = () => <Animated.Image source={Images.loader_blade} style={[sweeping.blade, useSweep()]} />;

/** Placeholders for the tabs and the first card. */
export const PoliciesLoader = () => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const tab = (
    <View style={getTabStyles(isTabletView).frame}>
      <View style={styles.tab} />
    </View>
  );

  return (
    <View>
      <View style={styles.tabs}>
        {tab}
        {tab}
        {tab}
        <Blade />
      </View>
      <View style={styles.card}>
        <Blade />
      </View>
    </View>
  );
};

const sweeping = StyleSheet.create({
  blade: { position: 'absolute', width: 120, height: '100%', resizeMode: 'stretch' },
});

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingSmall } = getView(isTablet);
  const block = { borderRadius: 8, backgroundColor: colors.grayBorder };
  return StyleSheet.create({
    tabs: {
      flexDirection: 'row',
      overflow: 'hidden',
      paddingHorizontal: paddingCorner / 2,
      paddingBottom: spacingSmall,
    },
    tab: { ...block, ...getTabSize(isTablet) },
    card: { ...block, height: 210, overflow: 'hidden', marginHorizontal: paddingCorner },
  });
});
