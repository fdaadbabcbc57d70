import { createContext, type PropsWithChildren, use } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { useStatusBarColor } from './statusBarColor';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

const BarsContext = createContext(none);

/** What the system's bars and the camera take of the window around `BetweenBars`. */
export const useBars = () => use(BarsContext);

/** Leaves the bars free, so that nothing inside has to: headers would add their room once more. */
export const BetweenBars = ({ children }: PropsWithChildren) => {
  const bars = useSafeAreaInsets();
  const { top, right, bottom, left } = bars;
  const room = { marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left };

  return (
    <BarsContext value={bars}>
      <SafeAreaInsetsContext value={none}>
        <View pointerEvents="box-none" style={[styles.fill, room]}>
          {children}
        </View>
      </SafeAreaInsetsContext>
    </BarsContext>
  );
};

/** The metrics are the screen's. A window that begins below the status bar lies between the bars already. */
const atStart = initialWindowMetrics?.frame.y
  ? { ...initialWindowMetrics, insets: none }
  : initialWindowMetrics;

const StatusBarStrip = () => {
  const backgroundColor = useStatusBarColor();
  return <View style={[styles.strip, { backgroundColor, height: useSafeAreaInsets().top }]} />;
};

/** Keeps the whole app between the bars, and paints what lies behind them. */
export const AppWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={atStart} style={styles.window}>
    <StatusBarStrip />
    <BetweenBars>{children}</BetweenBars>
  </SafeAreaProvider>
);

/** A window of its own, which always covers the whole screen. */
export const OverlayWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** Continues the white of the tab bar and of the buttons at the foot of a page. */
  window: { backgroundColor: 'white' },
  strip: { position: 'absolute', top: 0, left: 0, right: 0 },
});
