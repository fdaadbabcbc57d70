import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { getView } from '@/ui/theme';
import { EqualHeights } from './EqualHeight';
import { useFluidLayout } from './FluidLayout';

interface Props<Item> {
  /** A single item on phones, up to two on tablets. */
  items: Item[];
  renderItem: (item: Item) => ReactElement;
}

/** Groups the cards of a long list into rows, each rendered by a `CardRow`. */
export const toCardRows = <Item,>(items: readonly Item[], isTabletView: boolean): Item[][] => {
  const columns = isTabletView ? 2 : 1;
  return Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );
};

/** Style of a view above the first of two columns of cards: both end at the same place. */
export const firstColumn = { width: '50%', paddingRight: getView().spacingBig / 2 } as const;

export const CardRow = <Item,>({ items, renderItem }: Props<Item>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const columns = isTabletView ? 2 : 1;

  return (
    <EqualHeights>
      <View style={styles.row}>
        {Array.from({ length: columns }, (_, column) => (
          <View key={column} style={styles.cell}>
            {column < items.length && renderItem(items[column])}
          </View>
        ))}
      </View>
    </EqualHeights>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingBig } = getView(isTablet);
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      columnGap: spacingBig,
      marginBottom: spacingBig,
      paddingHorizontal: paddingCorner,
    },
    cell: { flex: 1 },
  });
});
