import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** Animates changes of `opacity`. There is no animation on mount. */
export const useFade = (opacity: number, duration: number) => {
  const [shown] = useState(() => new Animated.Value(opacity));

  useEffect(() => {
    Animated.timing(shown, { toValue: opacity, duration, useNativeDriver: true }).start();
  }, [shown, opacity, duration]);

  return { opacity: shown };
};
