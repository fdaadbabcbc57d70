import type { NavigationState, PartialState } from '@react-navigation/native';

interface OpenRoute {
  key?: string;
  name: string;
  /** The key of the stack, or of the tabs, that hold it. */
  navigatorKey?: string;
}

/** Every route that is open, in whichever stack it lies. */
export const listOpenRoutes = (state?: NavigationState | PartialState<NavigationState>): OpenRoute[] =>
  (state?.routes ?? []).flatMap(({ key, name, state: nested }) => [
    { key, name, navigatorKey: state?.key },
    ...listOpenRoutes(nested),
  ]);
