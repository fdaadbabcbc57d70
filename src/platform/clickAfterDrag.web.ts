import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** A press may slip as far. */
const SLIP = 10;

/** The browser clicks on whatever a mouse has dragged: in this area such a click is nobody's. */
export const useNoClickAfterDrag = () => {
  const ref = useRef<View>(null);

  useEffect(() => {
    const area = ref.current as unknown as HTMLElement;
    let start = 0;
    const begin = ({ clientX }: MouseEvent) => {
      start = clientX;
    };
    const end = (click: MouseEvent) => {
      // Clicks of the keyboard have no place, and count none.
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
