import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts, getView } from '@/ui/theme';

/** Title of each block on Home. */
export const BlockTitle = ({ text }: { text: string }) => {
  const { isTabletView } = useFluidLayout();

  return <Heading style={getStyles(isTabletView).title}>{text}</Heading>;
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
