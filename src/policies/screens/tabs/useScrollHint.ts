import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

const TO_THE_END = 800;
const BACK_AGAIN = 1300;

/**
 * Scrolls the tab bar to its end and back, to show that there are more tabs. Returns a function that stops
 * this, for when the customer presses a tab.
 */
export const useScrollHint = (strip: RefObject<ScrollViewInstance | null>, isWanted: boolean) => {
  const isDone = useRef(false);
  const steps = useRef<ReturnType<typeof setTimeout>[]>([]);

  const end = () => {
    isDone.current = true;
    steps.current.forEach(clearTimeout);
  };

  useEffect(() => {
    if (!isWanted || isDone.current) return;
    steps.current.push(
      setTimeout(() => strip.current?.scrollToEnd(), TO_THE_END),
      setTimeout(() => {
        strip.current?.scrollTo({ x: 0 });
        isDone.current = true;
      }, BACK_AGAIN),
    );
  }, [isWanted, strip]);

  useEffect(() => () => steps.current.forEach(clearTimeout), []);

  return end;
};
