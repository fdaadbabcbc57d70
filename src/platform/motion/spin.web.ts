import type { ViewStyle } from 'react-native';
import { cssAnimation } from './cssAnimation';

const spin = cssAnimation(
  { from: { transform: 'rotate(360deg)' }, to: { transform: 'rotate(0deg)' } },
  { animationIterationCount: 'infinite', animationTimingFunction: 'linear' },
);

export const useSpin = (isSpinning: boolean, duration: number) =>
  isSpinning && [spin, { animationDuration: `${duration}ms` } as ViewStyle];
