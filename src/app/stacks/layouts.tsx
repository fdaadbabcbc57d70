import {
  type EventArg,
  type NavigationAction,
  type NavigationState,
  useIsFocused,
} from '@react-navigation/native';
import { type PropsWithChildren, type ReactElement, type ReactNode, useEffect } from 'react';
import { isOnTop } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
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

  // Whoever left it and comes back finds it drawn anew.
  useEffect(() => navigation.addListener('focus', onRetry), [navigation, onRetry]);

  return <ErrorFallback onRetry={onRetry} goBack={goBack} isUnderTabs={type === 'tab'} />;
};

/** A screen that fails to draw leaves all others as they are. */
const screenLayout = ({ children, ...place }: Place & { children: ReactElement }) => (
  <ErrorBoundary renderFallback={(onRetry) => <ScreenErrorFallback {...place} onRetry={onRetry} />}>
    {children}
  </ErrorBoundary>
);

const SettledTab = ({ children }: PropsWithChildren) => (
  <TouchGuard step={useIsFocused()}>{children}</TouchGuard>
);

type Removal = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** A form may be swiped just as it is sent: what waits under the loading modal stays. */
const keepUnderLoading = ({ data, preventDefault }: Removal) => {
  const isSwiped = data.action.type === 'POP' && data.action.source;
  if (isSwiped && isOnTop(Screens.loadingModal)) preventDefault();
};

/** What the screens of a stack have in common. Its headers settle with them. */
export const stackLayouts = {
  screenLayout,
  screenListeners: { beforeRemove: keepUnderLoading },
  layout: ({ state, children }: { state: NavigationState; children: ReactNode }) => (
    <TouchGuard step={state.routes[state.index].key}>{children}</TouchGuard>
  ),
};

/** The tabs' pages settle; the bar stays quick. */
export const tabLayouts = {
  screenLayout: (props: Parameters<typeof screenLayout>[0]) => <SettledTab>{screenLayout(props)}</SettledTab>,
};
