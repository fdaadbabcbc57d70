import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** Keeps what it is laid on at this offset from its place; a new offset is slid to. */
export const useSlide = (offset: number, duration: number) => {
  const [y] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    Animated.timing(y, { toValue: offset, duration, useNativeDriver: true }).start();
  }, [y, offset, duration]);

  return { transform: [{ translateY: y }] };
};
