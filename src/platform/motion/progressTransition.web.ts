import { StyleSheet, type ViewStyle } from 'react-native';
import { cssAnimation } from './cssAnimation';
import type { Fill } from './progressTransition';

const moveTo = (progress: number, stub: number) =>
  ({
    transform: `translateX(calc(${(progress - 1) * 100}% + ${(1 - progress) * stub}px))`,
  }) as unknown as ViewStyle;

const entry = cssAnimation({ from: { transform: 'translateX(-100%)' } });

const styles = StyleSheet.create({
  bar: { width: '100%', transitionProperty: 'transform' } as ViewStyle,
});

/** CSS animates the bar. */
export const useProgressTransition = ({ progress, duration, stub = 0 }: Fill) => {
  const time = `${duration}ms`;
  return {
    track: {},
    bar: [
      entry,
      styles.bar,
      { animationDuration: time, transitionDuration: time } as ViewStyle,
      moveTo(Math.min(progress, 1), stub),
    ],
  };
};
