import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** The stack that holds this route; nothing once the route has been closed. */
export const findStackOf = (key: string, state?: State): State | undefined =>
  state?.routes.some((route) => route.key === key)
    ? state
    : state?.routes.map((route) => findStackOf(key, route.state)).find(Boolean);
