import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Rotates counter-clockwise without end. `duration` is the time of one turn. */
export const useSpin = (isSpinning: boolean, duration: number) => {
  const [turned] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isSpinning) return;
    const turn = Animated.timing(turned, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const spinning = Animated.loop(turn);
    spinning.start();
    return () => {
      spinning.stop();
      turned.setValue(0);
    };
  }, [turned, isSpinning, duration]);

  const rotate = turned.interpolate({ inputRange: [0, 1], outputRange: ['360deg', '0deg'] });
  return { transform: [{ rotate }] };
};
