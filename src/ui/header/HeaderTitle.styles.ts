import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { colors, fonts, getView } from '@/ui/theme';

export const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    row: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacingNormal,
      paddingHorizontal: paddingCorner,
    },
    left: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: spacingSmall },
    badge: { backgroundColor: colors.blue_corvena },
    titleBox: { flex: 1 },
    title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 35 },
    bare: { backgroundColor: 'transparent' },
    tinted: { tintColor: colors.blue_web },
    turned: { transform: [{ rotate: '-90deg' }] },
    anchor: { width: 'auto' },
  });
});
