import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { colors, fonts } from '@/ui/theme';

export const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const daySize = isTablet ? 50 : 40;
  return StyleSheet.create({
    scroll: { flexGrow: 0, flexShrink: 1 },
    month: { padding: 8, paddingBottom: 16 },
    row: { alignItems: 'center', flexDirection: 'row' },
    monthTitle: {
      color: colors.ultraDarkGray,
      flex: 1,
      fontFamily: fonts.bold,
      fontSize: isTablet ? fonts.h3Size : fonts.h5Size,
      textAlign: 'center',
    },
    arrow: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
    arrowIcon: { height: 20, resizeMode: 'contain', tintColor: colors.bk1, width: 20 },
    back: { transform: [{ rotate: '90deg' }] },
    forward: { transform: [{ rotate: '-90deg' }] },
    cell: { alignItems: 'center', flex: 1, height: daySize + 4, justifyContent: 'center' },
    weekDay: {
      color: colors.bk6,
      fontFamily: fonts.regular,
      fontSize: isTablet ? fonts.h3Size : fonts.defaultSize,
    },
    day: {
      alignItems: 'center',
      borderColor: 'transparent',
      borderRadius: daySize / 2,
      borderWidth: 1,
      height: daySize,
      justifyContent: 'center',
      maxWidth: '100%',
      width: daySize,
    },
    today: { borderColor: colors.blue_web },
    selected: { backgroundColor: colors.blue_web },
    number: {
      color: colors.black,
      fontFamily: fonts.regular,
      fontSize: isTablet ? fonts.h3Size : fonts.defaultSize,
    },
    refusedNumber: { color: colors.bk1 },
    todayNumber: { color: colors.blue_web, fontFamily: fonts.bold },
    selectedNumber: { color: colors.white, fontFamily: fonts.bold },
  });
});
