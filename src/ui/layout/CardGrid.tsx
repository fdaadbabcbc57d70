import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getView } from '@/ui/theme';
import { useFluidLayout } from './FluidLayout';
import { getCellWidth } from './getCellWidth';

/** Cards of a page, in two columns on tablets. */
export const CardGrid = ({ children }: PropsWithChildren) => {
  const { dimensions, isTabletView } = useFluidLayout();
  const room = dimensions.width - 2 * getView(isTabletView).paddingCorner;
  const width = getCellWidth(room, isTabletView ? 2 : 1);

  return (
    <View style={styles.grid}>
      {Children.map(children, (card) => card && <View style={{ width }}>{card}</View>)}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: getView().spacingNormal },
});
