import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

/** Stands over each block of Home. */
export const BlockTitle = ({ text }: { text: string }) => {
  const { isTabletView } = useFluidLayout();

  return (
    <Text
      accessibilityRole="header"
      maxFontSizeMultiplier={largestTitle}
      style={getStyles(isTabletView).title}
    >
      {text}
    </Text>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    title: {
      marginTop: spacingNormal,
      marginBottom: spacingSmall,
      paddingHorizontal: paddingCorner,
      color: colors.blue_corvena,
      fontFamily: fonts.bold,
      fontSize: fonts.h4Size,
    },
  });
});
