import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const MARGIN = 20;

const readTop = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.y;

/** Tells when the customer has come down to the tabs, which stand in a column of the page. */
export const useScrollGuide = () => {
  const [columnTop, setColumnTop] = useState(0);
  const [tabsTop, setTabsTop] = useState(0);
  const [isReached, setIsReached] = useState(false);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsReached(nativeEvent.contentOffset.y > columnTop + tabsTop + MARGIN);

  return {
    isReached,
    onScroll,
    onColumnLayout: (event: LayoutChangeEvent) => setColumnTop(readTop(event)),
    onTabsLayout: (event: LayoutChangeEvent) => setTabsTop(readTop(event)),
  };
};
