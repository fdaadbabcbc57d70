import { createContext, type PropsWithChildren, use } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { noInsets } from './noInsets';
import { useStatusBarLook } from './statusBarLook';

const BarsContext = createContext(noInsets);

/** Size of the system bars and the camera cutout around `BetweenBars`. */
export const useBars = () => use(BarsContext);

/** Adds margins for the system bars and resets the insets, so that headers inside don't add them again. */
export const BetweenBars = ({ children }: PropsWithChildren) => {
  const bars = useSafeAreaInsets();
  const { top, right, bottom, left } = bars;
  const room = { marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left };

  return (
    <BarsContext value={bars}>
      <SafeAreaInsetsContext value={noInsets}>
        <View pointerEvents="box-none" style={[styles.fill, room]}>
          {children}
        </View>
      </SafeAreaInsetsContext>
    </BarsContext>
  );
};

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
  fill: { flex: 1 },
  /** Same colour as the tab bar and the buttons at the bottom of a page. */
  window: { backgroundColor: 'white' },
  strip: { position: 'absolute', top: 0, left: 0, right: 0 },
});
