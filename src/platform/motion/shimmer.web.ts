import { cssAnimation } from './cssAnimation';
import type { Sweep } from './shimmer';

export const createShimmer = ({ from, to, duration }: Sweep) => {
  const sweep = cssAnimation(
    { from: { transform: `translateX(${from}px)` }, to: { transform: `translateX(${to}px)` } },
    {
      animationDuration: `${duration}ms`,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'ease-in-out',
    },
  );
  return () => sweep;
};
