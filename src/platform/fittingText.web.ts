import { useLayoutEffect, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

const STEP = 0.05;
const LEAST = 0.5;

/** Whether a word is wider than its room, were it by a fraction, which `scrollWidth` doesn't tell. */
const isTooNarrow = (element: HTMLElement) => {
  const { width } = element.getBoundingClientRect();
  element.style.minWidth = 'min-content';
  const isWider = element.getBoundingClientRect().width > width;
  element.style.minWidth = '';
  return isWider;
};

/** Letters reach a little out of their lines; a line that isn't shown counts more. */
const isCut = (element: HTMLElement) =>
  element.scrollHeight > element.clientHeight * 1.25 || isTooNarrow(element);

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
