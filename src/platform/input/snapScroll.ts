import type { RefObject } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Makes a horizontal list snap to `count` stops, `step` apart, and reports the index at which it stops. */
export const useSnapScroll = (
  _list: RefObject<FlatList | null>,
  step: number,
  count: number,
  onStop: (steps: number) => void,
) => {
  const stop = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // iPhones let the customer pull a list beyond both of its ends.
    const offset = Math.max(0, Math.min(contentOffset.x, contentSize.width - layoutMeasurement.width));
    onStop(Math.round(offset / step));
  };

  return {
    decelerationRate: 'fast',
    // Android cuts `snapToInterval` to whole pixels, so that a long list would stop beside its cells.
    snapToOffsets: Array.from({ length: count }, (_, index) => index * step),
    onMomentumScrollEnd: stop,
    // A list released exactly at a step has no momentum, so `onMomentumScrollEnd` isn't called.
    onScrollEndDrag: stop,
  } as const;
};
