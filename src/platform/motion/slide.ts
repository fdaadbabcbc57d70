import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** Animates changes of `offset`, downwards or sideways. There is no animation on mount. */
export const useSlide = (offset: number, duration: number, isSideways = false) => {
  const [place] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    Animated.timing(place, { toValue: offset, duration, useNativeDriver: true }).start();
  }, [place, offset, duration]);

  return { transform: [isSideways ? { translateX: place } : { translateY: place }] };
};
