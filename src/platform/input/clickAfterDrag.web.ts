import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** Pixels that the mouse may move during a click. */
const SLIP = 10;

/** Browsers fire a click after a drag with the mouse. This ignores it within the element. */
export const useNoClickAfterDrag = () => {
  const ref = useRef<ViewInstance>(null);

  useEffect(() => {
    const area = ref.current as unknown as HTMLElement;
    let start = 0;
    const begin = ({ clientX }: MouseEvent) => {
      start = clientX;
    };
    const end = (click: MouseEvent) => {
      // Clicks by keyboard have no position, and a `detail` of 0.
      if (click.detail > 0 && Math.abs(click.clientX - start) > SLIP) click.stopPropagation();
    };
    area.addEventListener('pointerdown', begin, true);
    area.addEventListener('click', end, true);
    return () => {
      area.removeEventListener('pointerdown', begin, true);
      area.removeEventListener('click', end, true);
    };
  }, []);

  return { ref };
};
