import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { FlatList } from 'react-native';

/** Browsers stop anywhere, so this scrolls on to the nearest step. */
export const useSnapScroll = (
  list: RefObject<FlatList | null>,
  step: number,
  _count: number,
  onStop: (steps: number) => void,
) => {
  const stop = useEffectEvent((offset: number) => {
    const steps = Math.round(offset / step);
    onStop(steps);
    if (Math.abs(offset - steps * step) > 1) list.current?.scrollToOffset({ offset: steps * step });
  });

  useEffect(() => {
    const element = list.current!.getScrollableNode() as HTMLElement;
    const end = () => stop(element.scrollLeft);
    element.addEventListener('scrollend', end);
    return () => element.removeEventListener('scrollend', end);
  }, [list]);

  return {};
};
