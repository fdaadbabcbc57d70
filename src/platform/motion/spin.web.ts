import { StyleSheet, type ViewStyle } from 'react-native';

const turned = (rotate: string) => ({ transform: [{ rotate }] });

const { spin } = StyleSheet.create({
  spin: {
    animationKeyframes: { from: turned('360deg'), to: turned('0deg') },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});

/** The browser turns by itself. */
export const useSpin = (isSpinning: boolean, duration: number) =>
  isSpinning && [spin, { animationDuration: `${duration}ms` } as ViewStyle];
