import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Carousel } from '@/ui/blocks/Carousel';
import { Shimmer } from '@/ui/loading/Shimmer';
import { Settling } from '@/ui/press/Settling';
import { CarouselPage } from './CarouselPage';

interface Props<Item> {
  /** None while they are still to come. */
  items?: Item[];
  width: number;
  height: number;
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, isInView: boolean) => ReactNode;
}

/** The dots, and the space over them. */
const FOOT = 20;

/** Holds its place until it is known what is in it, and gives it up when that is nothing. */
export const LoopingCarousel = <Item,>({ items, width, height, keyExtractor, renderItem }: Props<Item>) => {
  const [shownIndex, setShownIndex] = useState(0);
  if (items?.length === 0) return null;

  return (
    <View style={{ width, minHeight: height + FOOT }}>
      {items ? (
        <Settling step={items.length}>
          <Carousel
            activeItemIndex={shownIndex}
            data={items}
            height={height}
            keyExtractor={keyExtractor}
            loop
            renderItem={({ item, index, relativeProgress }) => (
              <CarouselPage index={index} onShown={setShownIndex} progress={relativeProgress}>
                {(isInView) => renderItem(item, isInView)}
              </CarouselPage>
            )}
            width={width}
          />
        </Settling>
      ) : (
        <Shimmer style={{ height }} />
      )}
    </View>
  );
};
