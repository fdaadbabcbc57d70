import { StyleSheet, type ViewStyle } from 'react-native';
import type { Sweep } from './sweep';

const slid = (offset: number) => ({ transform: `translateX(${offset}px)` });

/** The browser animates by itself, and only what is in the page. */
export const createSweep = ({ from, to, duration }: Sweep) => {
  const { sweep } = StyleSheet.create({
    sweep: {
      // As an object, it would be lost on whatever is animated.
      animationKeyframes: [{ from: slid(from), to: slid(to) }],
      animationDuration: `${duration}ms`,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'ease-in-out',
    } as ViewStyle,
  });
  return () => sweep;
};
