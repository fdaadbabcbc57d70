import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  Carousel as PlatformCarousel,
  type CarouselPanGesture,
  type CarouselProps,
  type CarouselRef,
} from 'react-native-reanimated-carousel';
import { useSwipeArea } from '@/platform/swipeArea';
import { colors } from '@/ui/theme';

type Props<Item> = CarouselProps<Item> & {
  ref?: Ref<CarouselRef>;
  /** Of one item, and of the window in which it is swiped. */
  width?: number;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  showPagination?: boolean;
  /** The caller keeps it from `onSnapToItem`. */
  activeItemIndex?: number;
  paginationContainerStyle?: StyleProp<ViewStyle>;
};

/** As many dots stand in one line at their full width. */
const WIDE_DOTS = 5;

/** A swipe up or down belongs to the page, on phones and, by its `touchAction`, in browsers. */
const takeSidewaysSwipes = (gesture: CarouselPanGesture) => {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
};

export const Carousel = <Item,>({
  containerStyle,
  showPagination = true,
  activeItemIndex,
  paginationContainerStyle,
  width,
  height,
  style,
  ...carousel
}: Props<Item>) => {
  const dotWidth = carousel.data.length > WIDE_DOTS ? 20 : 40;

  return (
    <View {...useSwipeArea()} style={containerStyle}>
      <PlatformCarousel
        onConfigurePanGesture={takeSidewaysSwipes}
        {...carousel}
        style={[styles.carousel, { width, height }, style]}
      />
      {showPagination && (
        <View style={[styles.pagination, paginationContainerStyle]}>
          {carousel.data.map((_item, index) => (
            <View
              key={index}
              style={[styles.dot, { width: dotWidth }, index === activeItemIndex && styles.activeDot]}
            />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  carousel: { marginBottom: 16 },
  pagination: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: 20,
    rowGap: 6,
  },
  dot: { backgroundColor: colors.bk1, borderRadius: 2, height: 4, marginHorizontal: 3 },
  activeDot: { backgroundColor: colors.yellow },
});
