import { type ComponentRef, forwardRef, type PropsWithChildren } from 'react';
import { InnerScreen, ScreenContext, type ScreenProps } from 'react-native-screens';
import { noInsets } from './noInsets';
import { useStatusBarLook } from './statusBarLook';

/** Only Android reserves room for the bars around its content. On iOS, each screen uses the safe area itself. */
export { Fragment as BetweenBars, Fragment as OverlayWindow } from 'react';

export const useBars = () => noInsets;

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
  <ScreenContext value={PaintedScreen}>{children}</ScreenContext>
);
