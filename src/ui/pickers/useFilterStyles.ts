import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';

/** Styles of the two filters above a list: side by side, or below each other with an enlarged font. */
export const useFilterStyles = () => {
  const { isTabletView, isFontScaling } = useFluidLayout();
  return getStyles(isTabletView, isFontScaling);
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean, isFontScaling?: boolean) => {
  const { paddingCorner, spacingBig, spacingNormal } = getView(isTablet);
  const isStacked = isFontScaling && !isTablet;
  return StyleSheet.create({
    row: {
      flexDirection: isStacked ? 'column' : 'row',
      gap: spacingNormal,
      width: isTablet && !isFontScaling ? '55%' : '100%',
      marginBottom: spacingBig,
      paddingHorizontal: paddingCorner,
    },
    field: isStacked ? {} : { flex: 1 },
  });
});
