import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  Carousel as PlatformCarousel,
  type CarouselPanGesture,
  type CarouselProps,
  type CarouselRef,
} from 'react-native-reanimated-carousel';
import { useNoClickAfterDrag } from '@/platform/input/clickAfterDrag';
import { CarouselDots } from './CarouselDots';

type Props<Item> = CarouselProps<Item> & {
  ref?: Ref<CarouselRef>;
  /** Width of one item and of the visible area. */
  width?: number;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  showPagination?: boolean;
  /** Updated by the caller in `onSnapToItem`. */
  activeItemIndex?: number;
  paginationContainerStyle?: StyleProp<ViewStyle>;
};

/** Vertical swipes scroll the page: on phones by these offsets, in browsers by `touchAction`. */
const takeSidewaysSwipes = (gesture: CarouselPanGesture) => {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
};

export const Carousel = <Item,>({
  ref,
  containerStyle,
  showPagination = true,
  activeItemIndex,
  paginationContainerStyle,
  width,
  height,
  style,
  ...carousel
}: Props<Item>) => {
  const pages = useRef<CarouselRef>(null);
  useImperativeHandle(ref, () => pages.current!);

  return (
    <View {...useNoClickAfterDrag()} style={containerStyle}>
      <PlatformCarousel
        onConfigurePanGesture={takeSidewaysSwipes}
        {...carousel}
        ref={pages}
        style={[styles.carousel, { width, height }, style]}
      />
      {showPagination && (
        <CarouselDots
          activeIndex={activeItemIndex}
          count={carousel.data.length}
          onTurn={(by) => (by > 0 ? pages.current?.next() : pages.current?.prev())}
          style={paginationContainerStyle}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ carousel: { marginBottom: 16 } });
