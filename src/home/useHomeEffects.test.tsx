import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { UserModel } from '@/access/models/user';
import { rootReducer } from '@/app/store/rootReducer';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { logEvent } from '@/platform/thirdParty/analytics';
import { showAlert } from '@/platform/window/alert';
import { getInsurancesSuccessAction } from '@/policies/model/actions';
import { addShownStep } from '@/ui/tour/shownSteps';
import { useHomeEffects } from './useHomeEffects';

jest.mock('@/platform/window/alert');
jest.mock('@/platform/thirdParty/analytics');
jest.mock('@/core/configuration/useRemoteConfig');

const initial = rootReducer(undefined, getInsurancesSuccessAction([]));
const tour = { ...initial.tooltips.home.flows[0], status: 'enabled' };
const onTour = { ...initial.tooltips, home: { show: true, flows: [tour] } };

/** Renders Home for a signed-in customer. `slices` overrides parts of the state. */
const start = (startupMessage = '', slices: object = {}) => {
  const say = (message: string) =>
    jest.mocked(useRemoteConfig).mockReturnValue({ startupMessage: message } as never);
  say(startupMessage);
  const user = new UserModel({ Nome: 'Anna' });
  const auth = { ...initial.auth, load: false, user };
  const state = { ...initial, auth, ...slices };
  const store = createStore((held: object = state, more: object) => ({ ...held, ...more }));

  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>{children}</NavigationContext>
    </Provider>
  );
  return {
    ...renderHook(useHomeEffects, { wrapper }),
    say,
    auth,
    change: (more: object) => act(() => void store.dispatch({ type: '', ...more })),
    cover: (isCovered: boolean) => {
      isFocused = !isCovered;
      if (isFocused) listeners.forEach((tell) => tell());
    },
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('the survey opens after a minute in which neither the customer nor the policies change', () => {
  const { change, auth, unmount } = start();
  const { insurances } = initial;
  wait(59);
  change({ auth: { ...auth, user: auth.user.with({}) } });
  wait(59);
  change({ insurances: { ...insurances, loadList: true } });
  wait(100);
  expect(logEvent).not.toHaveBeenCalled();

  change({ insurances });
  wait(30);
  // Pressing a button reloads the policies.
  change({ insurances: { ...insurances, load: true } });
  wait(30);
  expect(jest.mocked(logEvent).mock.calls).toEqual([['show_medallia_one_minute']]);

  change({ insurances: { ...insurances, loadList: true } });
  change({ insurances });
  unmount();
  wait(100);
  expect(logEvent).toHaveBeenCalledTimes(1);
});

test('each startup message is shown once, when Home has the focus and the tour has ended', () => {
  const { change, cover, say, rerender } = start('Lavori', { tooltips: onTour });
  const shown = () => jest.mocked(showAlert).mock.calls.map(([title, message]) => `${title}: ${message}`);
  expect(shown()).toEqual([]);

  cover(true);
  change({ tooltips: initial.tooltips });
  expect(shown()).toEqual([]);
  cover(false);
  cover(false);
  change({ tooltips: onTour });
  change({ tooltips: initial.tooltips });
  expect(shown()).toEqual(['Manutenzione straordinaria: Lavori']);

  say('');
  rerender();
  say('Altri lavori');
  rerender();
  expect(shown().slice(1)).toEqual(['Manutenzione straordinaria: Altri lavori']);
});

test.each<[string, object]>([
  ['the customer record', { auth: initial.auth }],
  ['the first step of the tour', { tooltips: onTour }],
])('a startup message waits at most 15 seconds for %s, but never opens over a tooltip', (_, slices) => {
  const { cover } = start('Lavori', slices);
  wait(14);
  expect(showAlert).not.toHaveBeenCalled();

  let hideTooltip = () => {};
  act(() => void (hideTooltip = addShownStep('homeTutorialHeaderStep')));
  wait(60);
  act(() => hideTooltip());
  wait(14);
  cover(true);
  wait(60);
  expect(showAlert).not.toHaveBeenCalled();
  cover(false);
  expect(showAlert).toHaveBeenCalledTimes(1);
});
