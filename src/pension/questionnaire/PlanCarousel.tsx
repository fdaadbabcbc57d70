import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CarouselRef } from 'react-native-reanimated-carousel';
import { Carousel } from '@/ui/blocks/Carousel';
import { FinancialPlanCard } from './FinancialPlanCard';
import type { PlanCard } from './plans';

/** `GAP` separates two cards while they are swiped, `MARGIN` leaves room for their shadows. */
const GAP = 16;
const MARGIN = 8;

interface Props {
  ref: Ref<CarouselRef>;
  cards: PlanCard[];
}

/** Starts on the card of the customer's score, and is as high as the highest card. */
export const PlanCarousel = ({ ref, cards }: Props) => {
  const activeIndex = cards.findIndex(({ isActive }) => isActive);
  const [shownIndex, setShownIndex] = useState(activeIndex);
  const [width, setWidth] = useState(0);
  const [height, setHeight] = useState(0);

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <Carousel
          activeItemIndex={shownIndex}
          containerStyle={styles.carousel}
          data={cards}
          defaultIndex={activeIndex}
          height={height + 2 * MARGIN}
          onSnapToItem={setShownIndex}
          ref={ref}
          renderItem={({ item: { isActive, ...card } }) => (
            <View style={styles.place}>
              <View
                onLayout={({ nativeEvent }) =>
                  setHeight((highest) => Math.max(highest, nativeEvent.layout.height))
                }
              >
                <FinancialPlanCard {...card} disabled={!isActive} />
              </View>
            </View>
          )}
          width={width + 2 * GAP}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  carousel: { marginHorizontal: -GAP },
  place: { flex: 1, justifyContent: 'center', paddingHorizontal: GAP },
});
