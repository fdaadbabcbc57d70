import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { Carousel } from '@/ui/blocks/Carousel';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Shimmer } from '@/ui/loading/Shimmer';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { getView } from '@/ui/theme';
import { CarouselPage } from './CarouselPage';

/** Half of the window that the carousel takes on a tablet. */
export type Half = 'left' | 'right';

interface Props<Item> {
  /** Undefined while loading. */
  items?: Item[];
  /** Undefined for the full width. */
  half?: Half;
  height: number;
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, isInView: boolean) => ReactNode;
}

/** Height of the dots, including the space above them. */
const FOOT = 20;
/** Space above and below a card. */
const MARGIN = 8;
/** Part of the card's shadow that overlaps the dots. */
const SHADOW = 8;

/** Shows a placeholder while `items` load, and nothing if there are none. */
export const LoopingCarousel = <Item,>({ items, half, height, keyExtractor, renderItem }: Props<Item>) => {
  const { dimensions, isTabletView } = useFluidLayout();
  const [shownIndex, setShownIndex] = useState(0);
  const width = half ? dimensions.width / 2 : dimensions.width;
  const styles = getStyles(isTabletView, { half });
  if (items?.length === 0) return null;

  return (
    <View style={{ width, minHeight: height + FOOT }}>
      {items ? (
        <TouchGuard step={items.map(keyExtractor).join()}>
          <Carousel
            activeItemIndex={shownIndex}
            data={items}
            height={height + SHADOW}
            loop
            renderItem={({ item, index, relativeProgress }) => (
              <CarouselPage
                index={index}
                onShown={setShownIndex}
                progress={relativeProgress}
                style={styles.page}
              >
                {/* The key is on the content, not on the page: keyed pages would not move up when one before
                    them is removed. */}
                {(isInView) => <Fragment key={keyExtractor(item)}>{renderItem(item, isInView)}</Fragment>}
              </CarouselPage>
            )}
            style={styles.pages}
            width={width}
          />
        </TouchGuard>
      ) : (
        <View style={styles.page}>
          <Shimmer style={[styles.loader, { height: height - 2 * MARGIN }]} />
        </View>
      )}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean, options?: { half?: Half }) => {
  const { paddingCorner, spacingBig } = getView(isTablet);
  return StyleSheet.create({
    pages: { marginBottom: 16 - SHADOW },
    /** In half a window, the card is aligned with a column of the policies. */
    page: {
      paddingLeft: options?.half === 'right' ? spacingBig / 2 : paddingCorner,
      paddingRight: options?.half === 'left' ? spacingBig / 2 : paddingCorner,
    },
    loader: { marginVertical: MARGIN, borderRadius: 8 },
  });
});
