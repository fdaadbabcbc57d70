import { browserMotion } from './browserMotion';
import type { Sweep } from './sweep';

/** It moves only what is in the page. */
export const createSweep = ({ from, to, duration }: Sweep) => {
  const sweep = browserMotion(
    { from: { transform: `translateX(${from}px)` }, to: { transform: `translateX(${to}px)` } },
    {
      animationDuration: `${duration}ms`,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'ease-in-out',
    },
  );
  return () => sweep;
};
