import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts, getView } from '@/ui/theme';

export const NotificationsSectionHeader = ({ title }: { title: string }) => {
  const { isTabletView } = useFluidLayout();

  return <Heading style={getStyles(isTabletView).title}>{title}</Heading>;
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    title: {
      width: '100%',
      paddingHorizontal: getView(isTablet).paddingCorner,
      paddingVertical: 8,
      backgroundColor: colors.bk2,
      color: colors.blue_corvena,
      fontFamily: fonts.bold,
      fontSize: fonts.h6Size,
    },
  }),
);
