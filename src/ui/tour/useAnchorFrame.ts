import { type RefObject, use, useEffect, useEffectEvent, useState } from 'react';
import type { View } from 'react-native';
import { isSameValue } from '@/core/isSameValue';
import { SightContext } from './GuidedScrollView';
import type { Frame } from './placeBubble';
import { useRoom } from './useRoom';

const INTERVAL = 100;

/** Where an element stands, as `useRoom` measures it, once it has come to rest there in sight; follows it while it is shown. */
export const useAnchorFrame = (element: RefObject<View | null>, isShown: boolean) => {
  const [frame, setFrame] = useState<Frame>();
  const scrollTo = use(SightContext);
  const measureInRoom = useEffectEvent(useRoom().measure);

  /** Whether scrolling there may still move it. */
  const bringIntoSight = useEffectEvent((resting: Frame, tried?: Frame) => {
    if (!scrollTo || isSameValue(resting, tried)) return false;
    scrollTo(resting);
    return true;
  });

  useEffect(() => {
    if (!isShown) return;
    let last: Frame | undefined;
    let tried: Frame | undefined;
    const measure = () =>
      measureInRoom(element.current, (now) => {
        if (isSameValue(now, last)) {
          if (!bringIntoSight(now, tried)) setFrame((known) => (isSameValue(now, known) ? known : now));
          tried = now;
        }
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
