import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { colors, fonts, getView } from '@/ui/theme';

export const getTabSize = (isTablet: boolean, isSmall = false) => {
  if (isSmall) return { width: 113, height: 135 };
  return isTablet ? { width: 187, height: 124 } : { width: 116, height: 164 };
};

const POINTER = 11;

export const getStyles = getMemoizedComponentStyles((isTablet: boolean, isSmall: boolean = false) => {
  const { shadow, spacingNormal, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    frame: { paddingHorizontal: isTablet ? spacingNormal : spacingSmall, paddingVertical: 10 },
    box: {
      ...shadow,
      ...getTabSize(isTablet, isSmall),
      alignItems: 'center',
      justifyContent: 'center',
      rowGap: 4,
      paddingHorizontal: spacingSmall,
      paddingVertical: isTablet ? spacingSmall : spacingNormal,
      borderRadius: 8,
      backgroundColor: colors.white,
    },
    activeBox: { backgroundColor: colors.blue_web },
    picture: { width: 44, height: 44, resizeMode: 'contain', tintColor: colors.blue_corvena },
    activePicture: { tintColor: colors.white },
    title: {
      color: colors.blue_corvena,
      fontFamily: fonts.bold,
      fontSize: fonts.h4Size,
      lineHeight: 20,
      textAlign: 'center',
    },
    activeTitle: { color: colors.white },
    policies: { color: colors.bk4, fontFamily: fonts.regular, fontSize: fonts.h6Size },
    count: { color: colors.blue_web, fontFamily: fonts.bold },
    activeCount: { color: colors.yellow },
    pointer: {
      position: 'absolute',
      bottom: 1 - POINTER,
      width: 0,
      height: 0,
      borderTopWidth: POINTER,
      borderTopColor: colors.blue_web,
      borderLeftWidth: 10,
      borderLeftColor: 'transparent',
      borderRightWidth: 10,
      borderRightColor: 'transparent',
    },
  });
});
