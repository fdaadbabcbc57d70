import type { RefObject } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Makes a horizontal list snap to multiples of `step`, and reports the index at which it stops. */
export const useSnapScroll = (
  _list: RefObject<FlatList | null>,
  step: number,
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
    snapToInterval: step,
    onMomentumScrollEnd: stop,
    // A list released exactly at a step has no momentum, so `onMomentumScrollEnd` isn't called.
    onScrollEndDrag: stop,
  } as const;
};
