import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { afterDrawing } from '@/core/afterDrawing';
import { Analytics } from '@/core/analytics/analytics';
import { getActiveRouteName } from '@/core/navigation/activeRouteName';
import { leaveScreen, setNavigator } from '@/core/navigation/navigator';
import { LightContent } from '@/core/navigation/screens';
import { LocalizationProvider } from '@/core/texts/LocalizationProvider';
import { GestureRoot } from '@/platform/GestureRoot';
import { onHardwareBack } from '@/platform/hardwareBack';
import { paintStatusBar } from '@/platform/statusBar';
import { AppWindow } from '@/platform/systemBars';
import { FluidLayoutProvider } from '@/ui/layout/FluidLayout';
import { colors } from '@/ui/theme';
import { ConnectionBanner } from './banners/ConnectionBanner';
import { PushNotice } from './banners/PushNotice';
import { begin } from './begin';
import { useDeepLinks } from './deepLinks';
import { ErrorBoundary } from './failures/ErrorBoundary';
import { FailurePage } from './failures/FailurePage';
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

/** Each screen has its own way out of a failure; this one is for what lies around them. */
const renderFailure = (drawAgain: () => void) => (
  <LocalizationProvider>
    <FailurePage drawAgain={drawAgain} />
  </LocalizationProvider>
);

export const App = () => {
  useDeepLinks();

  // The navigator itself hears the back button on phones only.
  useEffect(() => onHardwareBack(leaveScreen), []);

  useEffect(() => void afterDrawing(begin), []);

  // The login screen comes up without a change of route.
  useEffect(() => void paintStatusBar('dark-content', colors.bk3), []);

  return (
    <GestureRoot>
      <AppWindow>
        <Provider store={store}>
          <ErrorBoundary renderFailure={renderFailure}>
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
                  <PushNotice />
                </FluidLayoutProvider>
              </LocalizationProvider>
            </Waiter>
          </ErrorBoundary>
        </Provider>
      </AppWindow>
    </GestureRoot>
  );
};
