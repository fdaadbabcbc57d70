import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { getView } from '@/ui/theme';

/** Two columns on tablets. On phones the right one is below the left one. */
export const getColumns = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingBig } = getView(isTablet);
  const column = { rowGap: spacingBig };
  return StyleSheet.create({
    page: {
      flexDirection: isTablet ? 'row' : 'column',
      columnGap: paddingCorner,
      rowGap: spacingBig,
      padding: paddingCorner,
    },
    left: isTablet ? { ...column, flex: 1 } : column,
    right: isTablet ? { ...column, flex: 1.1 } : column,
  });
});
