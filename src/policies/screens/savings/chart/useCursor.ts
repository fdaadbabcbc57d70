import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useSnapScroll } from '@/platform/input/snapScroll';
import type { ChartCell } from '@/policies/model/charts/chartPoint';
import { CELL_WIDTH, findLastOfYear } from './geometry';

interface Props {
  data: readonly ChartCell[];
  numberOfEmpty: number;
  /** Width of the list. */
  width: number;
  /** 0 until the chart has reported its first year. */
  selectedYear: number;
  onChange: (year: number) => void;
}

const START = 300;

/**
 * Index of the cell under the cursor. Scrolls to the selected year, and reports the year that the customer
 * scrolls to.
 */
export const useCursor = ({ data, numberOfEmpty, width, selectedYear, onChange }: Props) => {
  const list = useRef<FlatList<ChartCell>>(null);
  const [position, setPosition] = useState({ index: 0, isReached: true });

  const last = findLastOfYear(data, selectedYear);
  const isElsewhere = data[position.index]?.currentElement.year !== selectedYear;
  if (last >= 0 && isElsewhere) setPosition({ index: last, isReached: false });

  const reportYear = (year = -1) => {
    if (year > 0 && year !== selectedYear) onChange(year);
  };

  const start = useEffectEvent(() => reportYear(data.at(-2)?.currentElement.year));
  useEffect(() => {
    const timer = setTimeout(() => start(), START);
    return () => clearTimeout(timer);
  }, []);

  const scroll = (animated: boolean) => {
    const offset = (position.index - numberOfEmpty) * CELL_WIDTH;
    if (offset >= 0) list.current?.scrollToOffset({ animated, offset });
  };
  const follow = useEffectEvent(() => !position.isReached && scroll(true));
  useEffect(() => void follow(), [position]);

  // Scrolls again after a rotation, because the new width changes the offset of the cursor.
  const restoreOffset = useEffectEvent(() => scroll(false));
  useEffect(() => void restoreOffset(), [width]);

  const stops = useSnapScroll(list, CELL_WIDTH, data.length - numberOfEmpty, (steps) => {
    // Ignores the initial scroll to the end of the list.
    if (selectedYear === 0) return;
    const index = numberOfEmpty + steps;
    setPosition({ index, isReached: true });
    reportYear(data[index]?.currentElement.year);
  });

  return { list, currentIndex: position.index, stops };
};
