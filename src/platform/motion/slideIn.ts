import { useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

export interface Entrance {
  distance: number;
  duration: number;
}

/** Slides the element in a little, from the side on which its new position lies. */
export const useSlideIn = (position: number, { distance, duration }: Entrance) => {
  const [side] = useState(() => new Animated.Value(0));
  const before = useRef(position);

  useLayoutEffect(() => {
    if (before.current === position) return;
    side.setValue(Math.sign(position - before.current));
    before.current = position;
    Animated.timing(side, { toValue: 0, duration, useNativeDriver: true }).start();
  }, [side, position, duration]);

  return {
    style: {
      opacity: side.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 1, 0] }),
      transform: [{ translateX: Animated.multiply(side, distance) }],
    },
  };
};
