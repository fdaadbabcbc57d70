import { AppRegistry } from 'react-native';
import { postLoginLoading } from '@/access/actions/login';
import { setMfaIsEnabledFromRemote } from '@/access/actions/secondFactor';
import '@/app/entry';
import { store } from '@/app/store/store';
import { forwardTo, mockBackend } from '@/core/backend/testing';
import { navigateTo, tryGoBack } from '@/core/navigation/navigator';
import type { PlainScreenName } from '@/core/navigation/routeParams';
import type { ScreenName } from '@/core/navigation/screens';
import { random } from '@/core/random';
import { createBackend } from '../../dev/backend/createBackend';
import { listen } from '../../dev/backend/testing';
import { loadLayout } from './layout';
import { customer, params } from './params';
import { getViews } from './renderer';

const calls = new Set<Promise<unknown>>();

/**
 * Runs the app until nothing has been rendered for a second. Its timers are fake, and stop while a call is
 * pending: the result doesn't depend on the speed of the machine.
 */
export const settle = async () => {
  let views;
  do {
    views = getViews();
    await Promise.allSettled(calls);
    await jest.advanceTimersByTimeAsync(1000);
  } while (calls.size > 0 || views !== getViews());
};

/** Renders the whole app, with a local backend. Returns the function that stops the backend. */
export const openApp = async () => {
  await loadLayout();
  const server = await listen(createBackend());
  const forward = forwardTo(server.url);
  mockBackend((call) => {
    const response = forward(call).finally(() => calls.delete(response));
    calls.add(response);
    return response;
  });
  // Some steps of the guided tour are shown at random. Here they never are.
  random.next = () => 0.99;
  AppRegistry.runApplication('Corvena', { rootTag: 1 as never, initialProps: {} });
  await settle();
  return server.close;
};

export const signIn = async () => {
  store.dispatch(setMfaIsEnabledFromRemote(false));
  store.dispatch(postLoginLoading({ username: customer.email, password: customer.password, mfa: false }));
  await settle();
};

export const openScreen = async (name: ScreenName) => {
  const given = (params as Partial<Record<ScreenName, object>>)[name];
  navigateTo(name as PlainScreenName, given as undefined);
  await settle();
};

/** Returns to the first screen. */
export const closeScreens = async () => {
  while (tryGoBack()) await settle();
};
