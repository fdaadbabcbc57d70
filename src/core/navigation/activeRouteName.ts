import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** Name of the innermost focused route. */
export const getActiveRouteName = (state: State): string => {
  const { name, state: nested } = state.routes[state.index ?? state.routes.length - 1];
  return nested ? getActiveRouteName(nested) : name;
};
