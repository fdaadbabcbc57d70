import { useLayoutEffect, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

const STEP = 0.05;
const LEAST = 0.5;

/** Letters reach a little out of their lines; a line that isn't shown counts more. */
const isCut = ({ clientHeight, clientWidth, scrollHeight, scrollWidth }: HTMLElement) =>
  scrollWidth > clientWidth || scrollHeight > clientHeight * 1.25;

/** Browsers break words or cut titles off, and never make them smaller. */
export const useFittingText = (style: StyleProp<TextStyle>) => {
  const ref = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const element = ref.current!;
    const fit = () => {
      element.style.overflowWrap = 'normal';
      element.style.zoom = '1';
      for (let scale = 1 - STEP; scale >= LEAST && isCut(element); scale -= STEP) {
        element.style.zoom = String(scale);
      }
      element.style.overflowWrap = '';
    };
    fit();
    document.fonts?.ready.then(fit);
  }, []);

  return { ref, style };
};
