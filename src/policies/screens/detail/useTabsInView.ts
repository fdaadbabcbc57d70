import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Height of the tab buttons. */
const STRIP = 135;

const readTop = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.y;

/**
 * Reports when the customer has scrolled to the tabs. Their position is relative to the column that contains
 * them.
 */
export const useTabsInView = () => {
  const [columnTop, setColumnTop] = useState(0);
  const [tabsTop, setTabsTop] = useState(0);
  const [isReached, setIsReached] = useState(false);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const foot = contentOffset.y + layoutMeasurement.height;
    setIsReached(foot >= columnTop + tabsTop + STRIP);
  };

  return {
    isReached,
    onScroll,
    onColumnLayout: (event: LayoutChangeEvent) => setColumnTop(readTop(event)),
    onTabsLayout: (event: LayoutChangeEvent) => setTabsTop(readTop(event)),
  };
};
