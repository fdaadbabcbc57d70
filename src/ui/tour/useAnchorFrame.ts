import { useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { isSameValue } from '@/core/styles/isSameValue';
import type { Frame } from './placeBubble';

const INTERVAL = 100;

/** Where an element stands in the window, once it has come to rest there; follows it while it is shown. */
export const useAnchorFrame = (element: RefObject<View | null>, isShown: boolean) => {
  const [frame, setFrame] = useState<Frame>();

  useEffect(() => {
    if (!isShown) return;
    let last: Frame | undefined;
    const measure = () =>
      element.current?.measureInWindow((x, y, width, height) => {
        const now = { x, y, width, height };
        if (isSameValue(now, last)) setFrame((known) => (isSameValue(now, known) ? known : now));
        last = now;
      });
    measure();
    const timer = setInterval(measure, INTERVAL);
    return () => {
      clearInterval(timer);
      setFrame(undefined);
    };
  }, [element, isShown]);

  return frame;
};
