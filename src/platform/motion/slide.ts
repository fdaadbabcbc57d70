import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** Keeps what it is laid on this far below its place, or beside it; a new offset is slid to. */
export const useSlide = (offset: number, duration: number, isSideways = false) => {
  const [place] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    Animated.timing(place, { toValue: offset, duration, useNativeDriver: true }).start();
  }, [place, offset, duration]);

  return { transform: [isSideways ? { translateX: place } : { translateY: place }] };
};
