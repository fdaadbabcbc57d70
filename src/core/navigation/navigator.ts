import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native';
import { findStackOf } from './findStackOf';
import type { ParamsOf } from './routeParams';
import type { ScreenName } from './screens';

type Container = NavigationContainerRef<Record<string, object | undefined>>;

let container: Container | null = null;

export const setNavigator = (mounted: Container | null) => {
  container = mounted;
};

/** Returns to the route where it is already open, in a parent or a mounted child too; opens it otherwise. */
export const navigateTo = <Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>) => {
  container?.dispatch(CommonActions.navigate(name, params as object | undefined, { pop: true, merge: true }));
};

export const navigateBack = (count = 1) => {
  if (container?.canGoBack()) container.dispatch(StackActions.pop(count));
};

/** What the back button does where no screen has a use of its own for it. */
export const leaveScreen = () => {
  if (!container?.canGoBack()) return false;
  container.goBack();
  return true;
};

export const getTopRoute = () => container?.getCurrentRoute();

export const isOnTop = (name: ScreenName) => getTopRoute()?.name === name;

/** Closes this one route, wherever it lies; what has come over it stays. */
export const closeRoute = (key: string) => {
  const stack = findStackOf(key, container?.getRootState());
  if (stack) container?.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
};

/** Opens one more route of this name over everything else, and returns what closes that one alone. */
export const openOver = <Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>) => {
  container?.dispatch(StackActions.push(name, params as object | undefined));
  const top = getTopRoute();
  return () => {
    if (top?.name === name) closeRoute(top.key);
  };
};
