import type { ViewStyle } from 'react-native';
import { browserMotion } from './browserMotion';

const spin = browserMotion(
  { from: { transform: 'rotate(360deg)' }, to: { transform: 'rotate(0deg)' } },
  { animationIterationCount: 'infinite', animationTimingFunction: 'linear' },
);

export const useSpin = (isSpinning: boolean, duration: number) =>
  isSpinning && [spin, { animationDuration: `${duration}ms` } as ViewStyle];
