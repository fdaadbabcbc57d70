import { StyleSheet, type ViewStyle } from 'react-native';

const turned = (angle: string) => ({ transform: `rotate(${angle})` });

const { spin } = StyleSheet.create({
  spin: {
    // As an object, it would be lost on whatever is animated.
    animationKeyframes: [{ from: turned('360deg'), to: turned('0deg') }],
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as object,
});

/** The browser turns by itself. */
export const useSpin = (isSpinning: boolean, duration: number) =>
  isSpinning && [spin, { animationDuration: `${duration}ms` } as ViewStyle];
