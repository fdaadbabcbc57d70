import { useLayoutEffect, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

const STEP = 0.05;
const MIN_SCALE = 0.5;

const getWidths = (titles: HTMLElement[]) => titles.map((title) => title.getBoundingClientRect().width);

const setStyle = (titles: HTMLElement[], style: Partial<CSSStyleDeclaration>) =>
  titles.forEach((title) => Object.assign(title.style, style));

/**
 * Finds titles with hidden lines, or with a word that is wider than the title, even by a fraction of a pixel.
 */
const findCut = (titles: HTMLElement[]) => {
  // Letters reach slightly beyond their line. A hidden line adds more than that.
  const isTooLong = titles.map(({ scrollHeight, clientHeight }) => scrollHeight > clientHeight * 1.25);
  const widths = getWidths(titles);
  setStyle(titles, { minWidth: 'min-content' });
  const wordWidths = getWidths(titles);
  setStyle(titles, { minWidth: '' });
  return titles.filter((_, index) => isTooLong[index] || wordWidths[index] > widths[index]);
};

/**
 * Measures all titles together, so that the browser computes the layout once for each size, not for each
 * title.
 */
const fit = (titles: HTMLElement[]) => {
  setStyle(titles, { overflowWrap: 'normal', zoom: '1' });
  let cut = findCut(titles);
  for (let scale = 1 - STEP; scale >= MIN_SCALE && cut.length > 0; scale -= STEP) {
    setStyle(cut, { zoom: String(scale) });
    cut = findCut(cut);
  }
  setStyle(titles, { overflowWrap: '' });
};

const pending = new Set<HTMLElement>();

/** Runs before the browser paints, after all titles of the same render are mounted. */
const fitPending = () => {
  const titles = [...pending].filter(({ isConnected }) => isConnected);
  pending.clear();
  fit(titles);
};

const fitSoon = (title: HTMLElement) => {
  if (pending.size === 0) queueMicrotask(fitPending);
  pending.add(title);
};

/** Browsers break words or cut titles off, but never shrink them. */
export const useFittingText = (style: StyleProp<TextStyle>) => {
  const ref = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const title = ref.current!;
    fitSoon(title);
    const { fonts } = document;
    if (fonts?.status === 'loading') void fonts.ready.then(() => fitSoon(title));
  }, []);

  return { ref, style };
};
