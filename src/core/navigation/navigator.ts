import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native';
import { shallowEqual } from 'react-redux';
import { createEmitter } from '@/platform/emitter';
import { listOpenRoutes } from './openRoutes';
import type { ParamsOf, PlainScreenName } from './routeParams';
import { type ScreenName, Screens } from './screens';

type Container = NavigationContainerRef<Record<string, object | undefined>>;

let container: Container | null = null;

export const setNavigator = (mounted: Container | null) => {
  container = mounted;
};

const getOpenRoutes = () => listOpenRoutes(container?.getRootState());

/** Open routes with these names, covered ones included. */
export const findRoutes = (...names: ScreenName[]) =>
  getOpenRoutes().filter(({ name }) => names.includes(name as ScreenName));

export const findRoute = (key: string) => getOpenRoutes().find((route) => route.key === key);

/** True for covered screens too. Check it before showing the error of a screen that may be closed by now. */
export const isOpen = (name: ScreenName) => findRoutes(name).length > 0;

/**
 * The routes that close when the app navigates to this screen: those above it or, if it isn't open yet, all
 * modals.
 */
export const getRoutesClosedBy = (name?: ScreenName) => {
  const routes = getOpenRoutes();
  const place = routes.findLastIndex((route) => route.name === name);
  return place < 0
    ? routes.filter(({ navigatorKey }, index) => index > 0 && navigatorKey === routes[0].navigatorKey)
    : routes.slice(place + 1);
};

export const getTopRoute = () => container?.getCurrentRoute();

export const isOnTop = (name: ScreenName) => getTopRoute()?.name === name;

/**
 * Result modals are pushed: a second one must not replace the first, whose button may have its own callback.
 * An identical one is skipped.
 */
const resultModals: readonly ScreenName[] = [Screens.error, Screens.success];

const navigations = createEmitter();

/** Reports that a navigation by name has opened a screen or returned to one. Going back isn't reported. */
export const onNavigate = navigations.subscribe;

const navigate = (name: ScreenName, params: object | undefined, merge: boolean) => {
  const top = getTopRoute()?.key;
  if (!resultModals.includes(name)) {
    container?.dispatch(CommonActions.navigate(name, params, { pop: true, merge }));
  } else if (!isOnTop(name) || !shallowEqual({ ...getTopRoute()?.params }, { ...params })) {
    container?.dispatch(StackActions.push(name, params));
  }
  if (getTopRoute()?.key !== top) navigations.emit();
};

/**
 * Returns to the route if it is already open, also in a parent or mounted child navigator; otherwise opens
 * it. `params` replace those of an open route, which keeps its own if none are given.
 */
export const navigateTo = <Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>) =>
  navigate(name, params, params === undefined);

/** Returns from a summary to its form, which keeps its parameters. */
export const returnToForm = (name: ScreenName) => navigate(name, undefined, true);

export const navigateBack = (count = 1) => {
  if (container?.canGoBack()) container.dispatch(StackActions.pop(count));
};

/** Default action of the back button. Returns false if there is no screen to go back to. */
export const tryGoBack = () => {
  if (!container?.canGoBack()) return false;
  container.goBack();
  return true;
};

/** Closes only this route, even if it is covered. Routes above it stay open. */
export const closeRoute = (key: string) => {
  const route = findRoute(key);
  if (route) container?.dispatch({ ...CommonActions.goBack(), source: key, target: route.navigatorKey });
};

/**
 * Closes every route in the stack of this one except the first, which holds the tabs. Routes of other stacks
 * above them stay open.
 */
export const popToTabs = (key: string) => {
  const route = findRoute(key);
  if (route) container?.dispatch({ ...StackActions.popToTop(), target: route.navigatorKey });
};

/** Closes the screens of a finished flow, in any stack. Screens above them stay open. */
export const closeScreens = (...names: ScreenName[]) =>
  findRoutes(...names).forEach(({ key }) => key && closeRoute(key));

/**
 * Opens a new route on top, even if another one has the same name. Returns a function that closes only the
 * new one.
 */
export const pushScreen = <Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>) => {
  container?.dispatch(StackActions.push(name, params as object | undefined));
  const top = getTopRoute();
  return () => {
    if (top?.name === name) closeRoute(top.key);
  };
};

/** Opens a screen above the current one, even if the same screen is already open further down. */
export const openOnTop = <Name extends ScreenName>(name: Name, ...params: ParamsOf<Name>) => {
  if (!isOnTop(name)) pushScreen(name, ...params);
};

/**
 * Opens a list that starts a flow, on top of all screens. An older copy of the list closes, but the screens
 * opened from it stay.
 */
export const reopenOnTop = (name: PlainScreenName) => {
  if (isOnTop(name)) return;
  closeScreens(name);
  pushScreen(name);
};
