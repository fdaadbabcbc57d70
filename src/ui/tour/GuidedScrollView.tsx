import { createContext, useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Frame } from './placeBubble';

/** Scrolls to an element that stands there in the window. */
export const SightContext = createContext<((element: Frame) => void) | undefined>(undefined);

/** So much of the window the bars over and under a page may take. */
const BARS = 150;

/** A page that brings into sight what the tour points at. */
export const GuidedScrollView = ({ children, ...props }: ScrollViewProps) => {
  const window = useWindowDimensions();
  const page = useRef<ScrollView>(null);
  const start = useRef<View>(null);

  const bringIntoSight = (element: Frame) =>
    start.current?.measureInWindow((_, top) => {
      const y = element.y - top;
      const untilWhole = y + element.height + BARS - window.height;
      // A tall one leaves room for the bubble above it.
      const untilHigh = y - window.height / 3;
      page.current?.scrollTo({ y: Math.max(0, Math.min(untilWhole, untilHigh)), animated: false });
    });

  return (
    <ScrollView ref={page} {...props}>
      <View ref={start} collapsable={false} style={styles.start} />
      <SightContext value={bringIntoSight}>{children}</SightContext>
    </ScrollView>
  );
};

const styles = StyleSheet.create({ start: { position: 'absolute', top: 0 } });
