import { StackActions } from '@react-navigation/native';
import { render } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { getTopRoute, setNavigator } from './navigator';
import { listOpenRoutes } from './openRoutes';
import { type TestScreens, TestStack } from './TestStack';

type Navigator = Parameters<typeof setNavigator>[0];

let mounted: Navigator = null;

/** Pass it as `ref` to the navigation container of a test. */
export const setTestNavigator = (navigator: Navigator) => {
  mounted = navigator;
  setNavigator(navigator);
};

/** Names of the routes open in that container, the top one last. */
export const getOpenRoutes = () => mounted!.getRootState()!.routes.map(({ name }) => name);

/** Pops a route as the navigator does after a swipe on an iPhone. By default, the top one. */
export const swipeBack = (name = getTopRoute()?.name) => {
  const swiped = listOpenRoutes(mounted!.getRootState()).findLast((route) => route.name === name);
  mounted!.dispatch({ ...StackActions.pop(), source: swiped?.key, target: swiped?.navigatorKey });
};

/** Renders screens that open one another. The first one is open. */
export const renderScreens = (screens: TestScreens, store?: Store<unknown, any>) => {
  const wrapper = ({ children }: PropsWithChildren) =>
    store ? <Provider store={store}>{children}</Provider> : children;
  return render(<TestStack ref={setTestNavigator} screens={screens} />, { wrapper });
};

interface Route {
  key?: string;
  name: string;
  params?: object;
}

interface Watch {
  top?: string;
  knows?: (name: string) => boolean;
}

/**
 * Replaces the navigator and records the screens that workers open above `top`. Screens that `knows` rejects
 * count as not mounted.
 */
export const mockNavigator = ({ top = 'Login', knows = () => true }: Watch = {}) => {
  const screens: Route[] = [];
  const open: Route[] = [{ name: top }];
  const dispatch = ({ type, payload, source }: { type: string; payload: Route; source?: string }) => {
    if (type === 'GO_BACK') {
      open.splice(
        open.findLastIndex(({ key }) => key === source),
        1,
      );
    } else if (type === 'POP') {
      open.pop();
    } else if (knows(payload.name)) {
      const route = { name: payload.name, key: payload.name, params: { ...payload.params } };
      open.push(route);
      screens.push({ name: payload.name, params: route.params });
    }
  };
  setNavigator({
    dispatch,
    canGoBack: () => open.length > 1,
    getCurrentRoute: () => open.at(-1),
    getRootState: () => ({ routes: open }),
  } as never);
  return { screens, open, shown: () => open.at(-1)?.name };
};
