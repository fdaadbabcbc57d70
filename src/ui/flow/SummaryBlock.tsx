import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

/** A heading over the white card that recaps one page. */
export const SummaryBlock = ({ title, children }: PropsWithChildren<{ title: string }>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.card}>{children}</View>
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { shadow, spacingNormal, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    block: { rowGap: spacingSmall },
    title: {
      color: colors.blue_web,
      fontFamily: fonts.bold,
      fontSize: isTablet ? fonts.h3_5Size : fonts.h4Size,
    },
    card: {
      ...shadow,
      rowGap: spacingNormal,
      padding: spacingNormal,
      borderRadius: 8,
      backgroundColor: colors.white,
    },
  });
});
