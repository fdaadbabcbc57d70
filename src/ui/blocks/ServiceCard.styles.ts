import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { colors, fonts, getView } from '@/ui/theme';

export const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    card: { flexGrow: 1, borderRadius: 8, backgroundColor: colors.white, overflow: 'hidden' },
    content: {
      flexGrow: 1,
      flexShrink: 1,
      paddingHorizontal: 8,
      paddingTop: 8,
      paddingBottom: spacingNormal,
      borderRadius: 8,
      backgroundColor: colors.white,
    },
    inactive: { borderWidth: 1, borderColor: colors.ultraLightBlue, backgroundColor: 'transparent' },
    pictures: { flexDirection: 'row', alignItems: 'flex-start', width: 44, height: 44, marginBottom: 2 },
    picture: { width: 34, height: 34, resizeMode: 'contain' },
    faded: { tintColor: colors.ultraLightBlue },
    badge: {
      position: 'absolute',
      top: 8,
      right: 8,
      width: 16,
      height: 24,
      resizeMode: 'contain',
      tintColor: colors.ultraLightBlue,
    },
    title: {
      color: colors.blue_corvena,
      fontFamily: fonts.bold,
      fontSize: fonts.h5Size,
      lineHeight: 20.8,
      letterSpacing: -0.32,
    },
    description: {
      color: colors.bk4,
      fontFamily: fonts.regular,
      fontSize: fonts.defaultSize,
      lineHeight: 18,
    },
    fadedText: { color: colors.ultraLightBlue },
    blade: {
      position: 'absolute',
      top: -20,
      left: 0,
      width: 200,
      height: 200,
      tintColor: colors.ultraLightBlue,
    },
  });
});
