import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, getView, screenHeight } from '@/ui/theme';
import { ShimmerBlade } from './Shimmer';

/** Placeholder of a list that is loading. */
export const CardLoader = () => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const card = (
    <View style={styles.card}>
      <ShimmerBlade style={styles.blade} />
    </View>
  );

  return (
    <View style={styles.screen}>
      {card}
      {card}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingHigh } = getView(isTablet);
  return StyleSheet.create({
    screen: {
      backgroundColor: colors.bk3,
      flex: 1,
      overflow: 'hidden',
      paddingHorizontal: paddingCorner,
      paddingTop: 100,
    },
    card: {
      backgroundColor: colors.grayBorder,
      borderRadius: 8,
      height: 213,
      marginVertical: spacingHigh,
      overflow: 'hidden',
    },
    blade: { height: screenHeight, position: 'absolute', top: -20, width: 200 },
  });
});
