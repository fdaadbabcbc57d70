import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** The height of the tabs' buttons. */
const STRIP = 135;

const readTop = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.y;

/** Tells whether the customer has scrolled as far as the tabs, which stand in a column of the page. */
export const useTabsInView = (footerHeight: number) => {
  const [columnTop, setColumnTop] = useState(0);
  const [tabsTop, setTabsTop] = useState(0);
  const [isReached, setIsReached] = useState(false);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const foot = contentOffset.y + layoutMeasurement.height - footerHeight;
    setIsReached(foot >= columnTop + tabsTop + STRIP);
  };

  return {
    isReached,
    onScroll,
    onColumnLayout: (event: LayoutChangeEvent) => setColumnTop(readTop(event)),
    onTabsLayout: (event: LayoutChangeEvent) => setTabsTop(readTop(event)),
  };
};
