/*
 * Stacks a heading above a `Card` that holds whatever children it is given. The layout's tablet
 * flag selects the spacing between them and the size of the heading.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { Card } from '@/ui/blocks/Card';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

/** Heading and white card with the summary of one page. */
export const SummaryBlock = ({ title, children }: PropsWithChildren<{ title: string }>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Card>{children}</Card>
    </View>
  );
};

/**
 * Declared below the component that calls it, which works because the call happens on render,
 * after the module has been evaluated.
 */
const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    block: { rowGap: getView(isTablet).spacingSmall },
    title: {
      color: colors.blue_web,
      fontFamily: fonts.bold,
      fontSize: isTablet ? fonts.h3_5Size : fonts.h4Size,
    },
  }),
);
