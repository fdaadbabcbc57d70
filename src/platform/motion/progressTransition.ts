import { useEffect, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';

export interface Fill {
  /** From 0 to 1. */
  progress: number;
  duration: number;
  /** Visible length of the bar while the progress is 0. */
  stub?: number;
}

/** Animates a progress bar, which starts empty. */
export const useProgressTransition = ({ progress, duration, stub = 0 }: Fill) => {
  const [filled] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    const moving = Animated.timing(filled, { toValue: progress, duration, useNativeDriver: true });
    moving.start();
    return () => moving.stop();
  }, [filled, progress, duration]);

  const translateX = filled.interpolate({
    inputRange: [0, 1],
    outputRange: [stub - width, 0],
    extrapolate: 'clamp',
  });

  return {
    track: { onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width) },
    bar: { width, transform: [{ translateX }] },
  };
};
