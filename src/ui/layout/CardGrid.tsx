import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getView } from '@/ui/theme';
import { useFluidLayout } from './FluidLayout';
import { getCellWidth } from './getCellWidth';

interface Props {
  /** By default two on tablets, unless the window is too narrow. */
  columns?: 1 | 2;
}

/** The width of a card on the smallest phones: its texts fit in any font size. */
const MIN_CARD_WIDTH = 288;

/** Cards of a page. */
export const CardGrid = ({ columns, children }: PropsWithChildren<Props>) => {
  const { dimensions, isTabletDevice, isTabletView } = useFluidLayout();
  const room = dimensions.width - 2 * getView(isTabletView).paddingCorner;
  const hasRoomForTwo = isTabletDevice && getCellWidth(room, 2) >= MIN_CARD_WIDTH;
  const width = getCellWidth(room, columns ?? (hasRoomForTwo ? 2 : 1));

  return (
    <View style={styles.grid}>
      {Children.map(children, (card) => card && <View style={{ width }}>{card}</View>)}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: getView().spacingNormal },
});
