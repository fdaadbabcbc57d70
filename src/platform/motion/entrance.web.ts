import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { Entrance } from './entrance';

const wantsCalm = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The browser moves it by itself. */
export const useEntrance = (position: number, { distance, duration }: Entrance) => {
  const ref = useRef<View>(null);
  const before = useRef(position);

  useLayoutEffect(() => {
    const side = Math.sign(position - before.current);
    before.current = position;
    if (side === 0 || wantsCalm()) return;
    (ref.current as unknown as HTMLElement).animate?.(
      { opacity: [0, 1], transform: [`translateX(${side * distance}px)`, 'none'] },
      { duration, easing: 'ease-out' },
    );
  }, [position, distance, duration]);

  return { ref, style: undefined };
};
