import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { afterNextPaint } from '@/core/afterNextPaint';
import { Analytics } from '@/core/analytics/analytics';
import { getActiveRouteName } from '@/core/navigation/activeRouteName';
import { tryGoBack, setNavigator } from '@/core/navigation/navigator';
import { LightContent } from '@/core/navigation/screens';
import { LocalizationProvider } from '@/core/texts/LocalizationProvider';
import { GestureRoot } from '@/platform/input/GestureRoot';
import { onHardwareBack } from '@/platform/input/hardwareBack';
import { PortalHost } from '@/platform/window/portal';
import { paintStatusBar } from '@/platform/window/statusBar';
import { AppWindow } from '@/platform/window/systemBars';
import { FluidLayoutProvider } from '@/ui/layout/FluidLayout';
import { colors } from '@/ui/theme';
import { ConnectionBanner } from './banners/ConnectionBanner';
import { PushNotificationBanner } from './banners/PushNotificationBanner';
import { finishStartup } from './finishStartup';
import { useDeepLinks } from './deepLinks';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { ErrorFallback } from './errors/ErrorFallback';
import { Waiter } from './gate/Waiter';
import { MainStack } from './stacks/MainStack';
import { store } from './store/store';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.bk3 } };

const onRouteChange = (state?: NavigationState) => {
  if (!state) return;
  Analytics.navigation.navigationChange(state);
  if (LightContent.includes(getActiveRouteName(state))) paintStatusBar('light-content', colors.blue_web);
  else paintStatusBar('dark-content', colors.bk3);
};

/** Errors inside a screen are caught by the screen's own boundary. This one catches all others. */
const renderFallback = (onRetry: () => void) => (
  <LocalizationProvider>
    <ErrorFallback onRetry={onRetry} />
  </LocalizationProvider>
);

export const App = () => {
  useDeepLinks();

  // The navigator handles the back button on phones only.
  useEffect(() => onHardwareBack(tryGoBack), []);

  useEffect(() => void afterNextPaint(finishStartup), []);

  // `onStateChange` isn't called for the first screen.
  useEffect(() => void paintStatusBar('dark-content', colors.bk3), []);

  return (
    <GestureRoot>
      <AppWindow>
        <Provider store={store}>
          <ErrorBoundary renderFallback={renderFallback}>
            <Waiter>
              <LocalizationProvider>
                <FluidLayoutProvider>
                  <NavigationContainer
                    documentTitle={{ enabled: false }}
                    navigationInChildEnabled
                    onStateChange={onRouteChange}
                    ref={setNavigator}
                    theme={theme}
                  >
                    <MainStack />
                  </NavigationContainer>
                  <ConnectionBanner />
                  <PushNotificationBanner />
                  <PortalHost />
                </FluidLayoutProvider>
              </LocalizationProvider>
            </Waiter>
          </ErrorBoundary>
        </Provider>
      </AppWindow>
    </GestureRoot>
  );
};
