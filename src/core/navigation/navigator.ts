import { CommonActions, StackActions, type NavigationContainerRef } from '@react-navigation/native';
import type { RouteParams } from './routeParams';
import type { ScreenName } from './screens';

type Container = NavigationContainerRef<Record<string, object | undefined>>;

let container: Container | null = null;

export const setNavigator = (mounted: Container | null) => {
  container = mounted;
};

/** Returns to the route where it is already open, in a parent or a mounted child too; opens it otherwise. */
export const navigateTo = <Name extends ScreenName>(name: Name, params?: RouteParams[Name]) => {
  container?.dispatch(CommonActions.navigate(name, params as object | undefined, { pop: true, merge: true }));
};

export const navigateBack = (count = 1) => {
  if (container?.canGoBack()) container.dispatch(StackActions.pop(count));
};
