import { createContext, useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import type { LayoutRectangle } from './getTooltipPosition';
import { useRoom } from './useRoom';

/** Scrolls to an element that stands there, as `useRoom` measures it. */
export const ScrollIntoViewContext = createContext<((element: LayoutRectangle) => void) | undefined>(
  undefined,
);

/** So much of the room the header and the tabs may take. */
const BARS = 150;

/** A page that brings into sight what the tour points at. */
export const TourScrollView = ({ children, ...props }: ScrollViewProps) => {
  const room = useRoom();
  const page = useRef<ScrollView>(null);
  const start = useRef<View>(null);

  const scrollIntoView = (element: LayoutRectangle) =>
    room.measure(start.current, (top) => {
      const y = element.y - top.y;
      const untilWhole = y + element.height + BARS - room.height;
      // A tall one leaves room for the bubble above it.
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
