import type { RefObject } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Lets a list that scrolls sideways stop at each step only, and tells at which one it has stopped. */
export const useSnapScroll = (
  _list: RefObject<FlatList | null>,
  step: number,
  onStop: (steps: number) => void,
) => {
  const stop = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onStop(Math.round(nativeEvent.contentOffset.x / step));

  return {
    decelerationRate: 'fast',
    snapToInterval: step,
    onMomentumScrollEnd: stop,
    // Let go just where it stops, it goes no further.
    onScrollEndDrag: stop,
  } as const;
};
