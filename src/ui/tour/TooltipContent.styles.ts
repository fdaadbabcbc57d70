import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { colors, fonts, getView } from '@/ui/theme';

export const TooltipContentThemes = { white: 'white', blue: 'blue' } as const;
export type TooltipContentThemes = keyof typeof TooltipContentThemes;

const themes = {
  white: {
    background: colors.white,
    title: colors.blue_corvena,
    description: colors.bk4,
    progress: colors.blue_web,
  },
  blue: {
    background: colors.blue_web,
    title: colors.white,
    description: colors.white,
    progress: colors.yellow,
  },
};

export const getStyles = getMemoizedComponentStyles(
  (isTablet: boolean, theme: TooltipContentThemes = 'white') => {
    const palette = themes[theme];
    return StyleSheet.create({
      container: {
        backgroundColor: palette.background,
        borderRadius: 10,
        padding: getView(isTablet).paddingCorner,
      },
      title: { color: palette.title, fontFamily: fonts.bold, fontSize: fonts.h5Size, lineHeight: 20 },
      description: {
        color: palette.description,
        fontFamily: fonts.regular,
        fontSize: fonts.defaultSize,
        lineHeight: 17,
        marginTop: 4,
      },
      row: { alignItems: 'flex-end', flexDirection: 'row', marginTop: 16 },
      progressBox: { flex: 1 },
      progress: {
        color: palette.progress,
        fontFamily: fonts.bold,
        fontSize: fonts.h6Size,
        lineHeight: 20,
      },
      buttonBox: { flex: 2 },
    });
  },
);
