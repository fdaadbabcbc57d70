import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { BarMargins } from './barMargins';
import { noInsets } from './noInsets';
import { useStatusBarLook } from './statusBarLook';

export { useBars } from './barMargins';

export const BetweenBars = ({ children }: PropsWithChildren) => (
  <BarMargins bars={useSafeAreaInsets()}>{children}</BarMargins>
);

/** The metrics describe the screen. A window that starts below the status bar needs no insets. */
const atStart = initialWindowMetrics?.frame.y
  ? { ...initialWindowMetrics, insets: noInsets }
  : initialWindowMetrics;

const StatusBarStrip = () => {
  const backgroundColor = useStatusBarLook('background');
  return <View style={[styles.strip, { backgroundColor, height: useSafeAreaInsets().top }]} />;
};

/** Keeps the whole app between the system bars, and paints the area behind them. */
export const AppWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={atStart} style={styles.window}>
    <StatusBarStrip />
    <BetweenBars>{children}</BetweenBars>
  </SafeAreaProvider>
);

/** For modals: their native window always covers the whole screen. */
export const OverlayWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);

const styles = StyleSheet.create({
  /** Same colour as the tab bar and the buttons at the bottom of a page. */
  window: { backgroundColor: 'white' },
  strip: { position: 'absolute', top: 0, left: 0, right: 0 },
});
