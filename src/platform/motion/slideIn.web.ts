import { useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import type { Entrance } from './slideIn';

const wantsCalm = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The browser animates the element without JavaScript. */
export const useSlideIn = (position: number, { distance, duration }: Entrance) => {
  const ref = useRef<ViewInstance>(null);
  const before = useRef(position);

  useLayoutEffect(() => {
    const side = Math.sign(position - before.current);
    before.current = position;
    if (side === 0 || wantsCalm()) return;
    const element = ref.current as unknown as HTMLElement;
    const movement = element.animate?.(
      { opacity: [0, 1], transform: [`translateX(${side * distance}px)`, 'none'] },
      { duration, easing: 'ease-out' },
    );
    // Chromium bug: content that a closing sheet covered before the animation may still not take clicks. Any
    // style change fixes it.
    movement?.addEventListener('finish', () => element.style.setProperty('--position', String(position)));
  }, [position, distance, duration]);

  return { ref, style: undefined };
};
