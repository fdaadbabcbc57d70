import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** Keeps what it is laid on at this opacity; fades to a new one. */
export const useFade = (opacity: number, duration: number) => {
  const [shown] = useState(() => new Animated.Value(opacity));

  useEffect(() => {
    Animated.timing(shown, { toValue: opacity, duration, useNativeDriver: true }).start();
  }, [shown, opacity, duration]);

  return { opacity: shown };
};
