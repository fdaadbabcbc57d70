import { type RefObject, use, useEffect, useEffectEvent, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { isDeepEqual } from '@/core/isDeepEqual';
import { ScrollIntoViewContext } from './TourScrollView';
import type { LayoutRectangle } from './getTooltipPosition';
import { useTourArea } from './useTourArea';

const INTERVAL = 100;

/**
 * Layout of an element relative to `useTourArea`, kept up to date while `isShown`. Undefined until the element is
 * scrolled into view and has stopped moving.
 */
export const useAnchorLayout = (element: RefObject<ViewInstance | null>, isShown: boolean) => {
  const [layout, setLayout] = useState<LayoutRectangle>();
  const scrollTo = use(ScrollIntoViewContext);
  const measureInRoom = useEffectEvent(useTourArea().measure);

  /** Returns whether the page scrolls, so that the element may still move. */
  const scrollIntoView = useEffectEvent((resting: LayoutRectangle, tried?: LayoutRectangle) => {
    if (!scrollTo || isDeepEqual(resting, tried)) return false;
    scrollTo(resting);
    return true;
  });

  useEffect(() => {
    if (!isShown) return;
    let last: LayoutRectangle | undefined;
    let tried: LayoutRectangle | undefined;
    const measure = () =>
      measureInRoom(element.current, (now) => {
        if (isDeepEqual(now, last)) {
          if (!scrollIntoView(now, tried)) setLayout((prev) => (isDeepEqual(now, prev) ? prev : now));
          tried = now;
        }
        last = now;
      });
    measure();
    const timer = setInterval(measure, INTERVAL);
    return () => {
      clearInterval(timer);
      setLayout(undefined);
    };
  }, [element, isShown]);

  return layout;
};
