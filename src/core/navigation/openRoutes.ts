import type { NavigationState, PartialState } from '@react-navigation/native';

interface OpenRoute {
  key?: string;
  name: string;
  params?: object;
  /** Key of the stack or tab navigator that contains the route. */
  navigatorKey?: string;
}

/** All open routes, including those of nested navigators. */
export const listOpenRoutes = (state?: NavigationState | PartialState<NavigationState>): OpenRoute[] =>
  (state?.routes ?? []).flatMap(({ key, name, params, state: nested }) => [
    { key, name, params, navigatorKey: state?.key },
    ...listOpenRoutes(nested),
  ]);
