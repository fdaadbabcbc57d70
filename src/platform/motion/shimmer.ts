import { useEffect } from 'react';
import { Animated } from 'react-native';

export interface Sweep {
  from: number;
  to: number;
  duration: number;
}

/** One endless slide to the right, which all who show it share; it rests while nobody does. */
export const createShimmer = ({ from, to, duration }: Sweep) => {
  const offset = new Animated.Value(from);
  let running: Animated.CompositeAnimation;
  let watchers = 0;

  const watch = () => {
    if (watchers++ === 0) {
      running = Animated.loop(Animated.timing(offset, { toValue: to, duration, useNativeDriver: true }));
      running.start();
    }
    return () => {
      if (--watchers > 0) return;
      running.stop();
      offset.setValue(from);
    };
  };

  return () => {
    useEffect(watch, []);
    return { transform: [{ translateX: offset }] };
  };
};
