import { createContext, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import type { LayoutRectangle } from './getTooltipPosition';
import { useTourArea } from './useTourArea';

/** Scrolls to an element, whose layout is relative to `useTourArea`. */
export const ScrollIntoViewContext = createContext<((element: LayoutRectangle) => void) | undefined>(
  undefined,
);

/** Height reserved for the header and the tab bar. */
const BARS = 150;

/** Scrolls to the element that the tour highlights. */
export const TourScrollView = ({ children, ...props }: ScrollViewProps) => {
  const room = useTourArea();
  const page = useRef<ScrollViewInstance>(null);
  const start = useRef<ViewInstance>(null);

  const scrollIntoView = (element: LayoutRectangle) =>
    room.measure(start.current, (top) => {
      const y = element.y - top.y;
      const untilWhole = y + element.height + BARS - room.height;
      // Leaves room for the tooltip above a tall element.
      const untilHigh = y - room.height / 3;
      page.current?.scrollTo({ y: Math.max(0, Math.min(untilWhole, untilHigh)), animated: false });
    });

  return (
    <ScrollView ref={page} {...props}>
      <View ref={start} collapsable={false} style={styles.start} />
      <ScrollIntoViewContext value={scrollIntoView}>{children}</ScrollIntoViewContext>
    </ScrollView>
  );
};

const styles = StyleSheet.create({ start: { position: 'absolute', top: 0 } });
