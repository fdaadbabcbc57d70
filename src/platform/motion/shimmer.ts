import { useEffect } from 'react';
import { Animated } from 'react-native';

export interface Sweep {
  from: number;
  to: number;
  duration: number;
}

/** An endless animation to the right, shared by all components that use it. It stops when none is mounted. */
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
