import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { firstColumn } from '@/ui/layout/CardRow';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';

/**
 * Styles of the filters above a list of cards. On tablets, they are as wide as the first column of cards, or as
 * both columns with an enlarged font.
 */
export const useFilterStyles = () => {
  const { isTabletView, isFontScaling } = useFluidLayout();
  return getStyles(isTabletView, isFontScaling);
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean, isFontScaling?: boolean) => {
  const { paddingCorner, spacingBig, spacingNormal } = getView(isTablet);
  const isStacked = isFontScaling && !isTablet;
  const isAboveBoth = isFontScaling && isTablet;
  return StyleSheet.create({
    row: {
      flexDirection: isStacked ? 'column' : 'row',
      gap: isAboveBoth ? spacingBig : spacingNormal,
      marginBottom: spacingBig,
      paddingHorizontal: paddingCorner,
      ...(isTablet && !isFontScaling && firstColumn),
    },
    field: isStacked ? {} : { flex: 1 },
  });
});
