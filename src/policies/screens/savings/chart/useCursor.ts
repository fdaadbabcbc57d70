import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useSnapScroll } from '@/platform/snapScroll';
import type { ChartCell } from '@/policies/model/charts/chartPoint';
import { CELL_WIDTH, findLastOfYear } from './geometry';

interface Props {
  data: readonly ChartCell[];
  numberOfEmpty: number;
  /** How wide the list is. */
  width: number;
  /** 0 until the chart has told its first. */
  selectedYear: number;
  onChange: (year: number) => void;
}

const START = 300;

/** Which cell stands under the cursor. It follows the chosen year, and tells the year that is scrolled to. */
export const useCursor = ({ data, numberOfEmpty, width, selectedYear, onChange }: Props) => {
  const list = useRef<FlatList<ChartCell>>(null);
  const [place, setPlace] = useState({ index: 0, isReached: true });

  const last = findLastOfYear(data, selectedYear);
  const isElsewhere = data[place.index]?.currentElement.year !== selectedYear;
  if (last >= 0 && isElsewhere) setPlace({ index: last, isReached: false });

  const tellYear = (year = -1) => {
    if (year > 0 && year !== selectedYear) onChange(year);
  };

  const start = useEffectEvent(() => tellYear(data.at(-2)?.currentElement.year));
  useEffect(() => {
    const timer = setTimeout(() => start(), START);
    return () => clearTimeout(timer);
  }, []);

  const scroll = (animated: boolean) => {
    const offset = (place.index - numberOfEmpty) * CELL_WIDTH;
    if (offset >= 0) list.current?.scrollToOffset({ animated, offset });
  };
  const follow = useEffectEvent(() => !place.isReached && scroll(true));
  useEffect(() => void follow(), [place]);

  // A turned tablet scrolls only as far as its new width lets it.
  const stay = useEffectEvent(() => scroll(false));
  useEffect(() => void stay(), [width]);

  const stops = useSnapScroll(list, CELL_WIDTH, (steps) => {
    // The list scrolls to its end by itself when it opens.
    if (selectedYear === 0) return;
    const index = numberOfEmpty + steps;
    setPlace({ index, isReached: true });
    tellYear(data[index]?.currentElement.year);
  });

  return { list, currentIndex: place.index, stops };
};
