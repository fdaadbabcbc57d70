import {
  type EventArg,
  type NavigationAction,
  type NavigationState,
  useNavigationState,
} from '@react-navigation/native';
import { type PropsWithChildren, type ReactElement, type ReactNode, useEffect } from 'react';
import { isOnTop } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { device } from '@/platform/device';
import { PageStateContext } from '@/ui/accessibility/useTitleFocus';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { ErrorFallback } from '../errors/ErrorFallback';

interface Place {
  route: { key: string };
  navigation: {
    addListener: (event: 'focus', listener: () => void) => () => void;
    getState: () => NavigationState;
    goBack: () => void;
  };
}

const ScreenErrorFallback = ({ route, navigation, onRetry }: Place & { onRetry: () => void }) => {
  const { type, routes } = navigation.getState();
  const goBack = routes[0].key === route.key ? undefined : () => navigation.goBack();

  // Renders the screen again when the customer returns to it.
  useEffect(() => navigation.addListener('focus', onRetry), [navigation, onRetry]);

  return <ErrorFallback onRetry={onRetry} goBack={goBack} isUnderTabs={type === 'tab'} />;
};

/** Limits an error to the screen that throws it. */
const screenLayout = ({ children, ...place }: Place & { children: ReactElement }) => (
  <ErrorBoundary renderFallback={(onRetry) => <ScreenErrorFallback {...place} onRetry={onRetry} />}>
    {children}
  </ErrorBoundary>
);

const TabPage = ({ route, children }: PropsWithChildren<Pick<Place, 'route'>>) => {
  const isSelected = useNavigationState(({ routes, index }) => routes[index].key) === route.key;
  return (
    <PageStateContext value={isSelected ? 'shown' : 'hidden'}>
      <TouchGuard step={isSelected}>{children}</TouchGuard>
    </PageStateContext>
  );
};

type Removal = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** Prevents a swipe back from closing a form that has just been submitted. */
const blockSwipeWhileLoading = ({ data, preventDefault }: Removal) => {
  const isSwiped = data.action.type === 'POP' && data.action.source;
  if (isSwiped && isOnTop(Screens.loadingModal)) preventDefault();
};

/** Layout and listeners of all screens in a stack. The guard covers the headers, too. */
export const stackLayouts = {
  screenLayout,
  screenListeners: { beforeRemove: blockSwipeWhileLoading },
  layout: ({ state, children }: { state: NavigationState; children: ReactNode }) => (
    <TouchGuard step={state.routes[state.index].key}>{children}</TouchGuard>
  ),
};

/** Guards the pages only, so that the tab bar reacts at once. */
export const tabLayouts = {
  screenLayout: (props: Parameters<typeof screenLayout>[0]) => (
    <TabPage route={props.route}>{screenLayout(props)}</TabPage>
  ),
};

/**
 * For the stacks around the login. Android lays out a detachable screen before it attaches it, and then
 * offers its fields neither passwords nor SMS codes.
 */
export const loginStackLayouts = { ...stackLayouts, detachInactiveScreens: device.os !== 'android' };
