import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native';
import { shallowEqual } from 'react-redux';
import { listOpenRoutes } from './openRoutes';
import type { ParamsOf, PlainScreenName, RouteParams } from './routeParams';
import { type ScreenName, Screens } from './screens';

type Container = NavigationContainerRef<Record<string, object | undefined>>;

let container: Container | null = null;

export const setNavigator = (mounted: Container | null) => {
  container = mounted;
};

const getOpenRoutes = () => listOpenRoutes(container?.getRootState());

/** The open routes of these names, covered or not. */
export const findRoutes = (...names: ScreenName[]) =>
  getOpenRoutes().filter(({ name }) => names.includes(name as ScreenName));

/** Covered or not. Nobody is told of the failure of a screen that he has left. */
export const isOpen = (name: ScreenName) => findRoutes(name).length > 0;

/** What goes when the customer is led to this screen. Where it isn't open yet, it comes over all but the modals. */
export const getRoutesClosedBy = (name?: ScreenName) => {
  const routes = getOpenRoutes();
  const place = routes.findLastIndex((route) => route.name === name);
  return place < 0
    ? routes.filter(({ navigatorKey }, index) => index > 0 && navigatorKey === routes[0].navigatorKey)
    : routes.slice(place + 1);
};

export const getTopRoute = () => container?.getCurrentRoute();

export const isOnTop = (name: ScreenName) => getTopRoute()?.name === name;

/** Each has its own way on: a second one comes over the first, unless it would say and do the same. */
const outcomes: readonly ScreenName[] = [Screens.error, Screens.success];

const navigate = (name: ScreenName, params: object | undefined, merge: boolean) => {
  if (!outcomes.includes(name)) {
    container?.dispatch(CommonActions.navigate(name, params, { pop: true, merge }));
  } else if (!isOnTop(name) || !shallowEqual({ ...getTopRoute()?.params }, { ...params })) {
    container?.dispatch(StackActions.push(name, params));
  }
};

/**
 * Returns to the route where it is already open, in a parent or a mounted child too; opens it otherwise.
 * Parameters take the place of those that the route has; without any, it keeps them.
 */
export const navigateTo = <Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>) =>
  navigate(name, params, params === undefined);

/** Leads back from the summary of a paged flow: the parameters join those that the flow has. */
export const returnToFlow = <Name extends ScreenName>(name: Name, params: Partial<RouteParams[Name]>) =>
  navigate(name, params, true);

export const navigateBack = (count = 1) => {
  if (container?.canGoBack()) container.dispatch(StackActions.pop(count));
};

/** What the back button does where no screen has a use of its own for it. */
export const tryGoBack = () => {
  if (!container?.canGoBack()) return false;
  container.goBack();
  return true;
};

/** Closes this one route, wherever it lies; what has come over it stays. */
export const closeRoute = (key: string) => {
  const route = getOpenRoutes().find((open) => open.key === key);
  if (route) container?.dispatch({ ...CommonActions.goBack(), source: key, target: route.navigatorKey });
};

/** Closes this route with all that lie in its stack, but for the first: the tabs. What has come over them stays. */
export const popToTabs = (key: string) => {
  const route = getOpenRoutes().find((open) => open.key === key);
  if (route) container?.dispatch({ ...StackActions.popToTop(), target: route.navigatorKey });
};

/** Closes the screens of a flow that has ended, in whichever stacks they lie; what has come over them stays. */
export const closeScreens = (...names: ScreenName[]) =>
  findRoutes(...names).forEach(({ key }) => key && closeRoute(key));

/** Opens one more route of this name over everything else, and returns what closes that one alone. */
export const pushScreen = <Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>) => {
  container?.dispatch(StackActions.push(name, params as object | undefined));
  const top = getTopRoute();
  return () => {
    if (top?.name === name) closeRoute(top.key);
  };
};

/** Opens a list to choose from over the form that asks, though such a list may be open further down. */
export const openPicker = <Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>) => {
  if (!isOnTop(name)) pushScreen(name, ...params);
};

/** Opens a list where something begins, over all that is open. An older one further down goes; what began there stays. */
export const openAnew = (name: PlainScreenName) => {
  if (isOnTop(name)) return;
  closeScreens(name);
  pushScreen(name);
};
