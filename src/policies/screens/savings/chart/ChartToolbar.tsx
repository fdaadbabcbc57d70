import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Gradient } from '@/ui/layout/Gradient';
import { colors, getView } from '@/ui/theme';
import { column } from './column.styles';

/** Controls of the chart, in the colour of the header above. */
export const ChartToolbar = ({ children }: PropsWithChildren) => {
  const { isTabletView } = useFluidLayout();
  return (
    <Gradient colors={colors.BLUE_GRADIENT} style={getStyles(isTabletView).strip}>
      <View style={column}>{children}</View>
    </Gradient>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    strip: { paddingHorizontal: paddingCorner, paddingVertical: spacingNormal },
  });
});
