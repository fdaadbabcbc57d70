import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { type ComponentRef, forwardRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { InnerScreen, ScreenContext, type ScreenProps } from 'react-native-screens';
import { BarMargins } from './barMargins';
import { useStatusBarLook } from './statusBarLook';
import { onWindowLayout } from './windowSize';

export { useBars } from './barMargins';

/** All 0 if the app starts in the background: without metrics, the provider would render nothing. */
const { initialMetrics } = SafeAreaProviderCompat;

/** Only an iPhone that folds has bars at its sides. Screens leave room for those above and below. */
const useSideBars = () => ({ ...useSafeAreaInsets(), top: 0, bottom: 0 });

export const BetweenBars = ({ children }: PropsWithChildren) => (
  <BarMargins bars={useSideBars()}>{children}</BarMargins>
);

const SideBackground = () => {
  const { left, right } = useSideBars();
  const backgroundColor = useStatusBarLook('background');
  return left + right > 0 && <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />;
};

const PaintedScreen = forwardRef<ComponentRef<typeof InnerScreen>, ScreenProps>(
  function PaintedScreen(props, ref) {
    const isLight = useStatusBarLook('content') === 'light-content';
    return <InnerScreen {...props} ref={ref} statusBarStyle={isLight ? 'light' : 'dark'} />;
  },
);

/**
 * iOS asks the native screen on top for the text colour of the status bar, and ignores React Native's
 * `StatusBar`. All navigators take their screens from this context.
 */
export const AppWindow = ({ children }: PropsWithChildren) => (
  <ScreenContext value={PaintedScreen}>
    <SafeAreaProvider initialMetrics={initialMetrics} onLayout={onWindowLayout}>
      <SideBackground />
      <BetweenBars>{children}</BetweenBars>
    </SafeAreaProvider>
  </ScreenContext>
);

/** For modals: their native window always covers the whole screen. */
export const OverlayWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialMetrics}>{children}</SafeAreaProvider>
);
