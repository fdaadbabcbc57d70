import type { NavigationState, PartialState } from '@react-navigation/native';
import { logEvent, logScreenView } from '@/platform/thirdParty/analytics';
import { AnalyticsScreenNames } from './screenNames';

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];

const labels: Record<string, string | undefined> = AnalyticsScreenNames;

/** Name of the focused nested route, unless it is the first one. */
const shownName = ({ name, state }: Route) => (state?.index ? state.routes[state.index].name : name);

export const NavigationEvents = {
  setScreen: (screen_name: string) => logScreenView(screen_name),

  setHome: () => logEvent('home_instantiate'),

  /** The screen name is a path: the labels of the open routes, the current one last. */
  navigationChange: ({ routes, index = 0 }: State) => {
    const open: Route[] = routes[index].state?.routes ?? [routes[index]];
    logScreenView(
      open
        .map((route) => labels[shownName(route)])
        .filter(Boolean)
        .join('/'),
    );
  },
};
