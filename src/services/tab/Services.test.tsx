/*
 * Tests the services tab with the real policy and catalogue workers against a mocked backend,
 * navigator and remote configuration. `open` starts the load, renders the tab and returns tools to
 * dispatch, to count requests and to leave and return. Time moves only when a test advances it, so
 * states such as late policies can be checked before they pass. Tests about a missing customer
 * record use a mock store and look at the actions it collects.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { authInitialState, type AuthState } from '@/access/state';
import type { MockResponse } from '@/core/backend/testing';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { mockNavigator } from '@/core/navigation/testing';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { mockStore } from '@/core/testing';
import { advanceTimers } from '@/core/workers/testing';
import { open as openLink } from '@/platform/lifecycle/links';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import {
  getInsurancesErrorAction,
  getInsurancesLoadingAction,
  getInsurancesSuccessAction,
} from '@/policies/model/actions';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { insurancesInitialState } from '@/policies/model/state';
import { runPolicyWorkers } from '@/policies/model/testing';
import { getServicesLoading } from '../catalogue/actions';
import type { ServiceRecord } from '../catalogue/models/services';
import { servicesInitialState } from '../catalogue/state';
import { actionWatcher } from '../catalogue/watcher';
import { Services } from './Services';

jest.mock('@/platform/lifecycle/links', () => ({ open: jest.fn(async () => {}) }));
// Replaced so that the tests decide whether the tab is focused, without a real navigator.
jest.mock('@/core/navigation/useIsOnTop');
jest.useFakeTimers();

/**
 * Wrapped in `act` because new values may redraw a tab that is already rendered. Callers must
 * await it.
 */
const configure = (values: Record<string, string>) => {
  remoteConfiguration.readAll = async () => values;
  return act(reloadActiveValues);
};

// Clears the remote values, so that a service switched off by one test isn't off in the next.
beforeEach(() => configure({}));

/**
 * Only the fields needed here are given, hence the cast.
 */
const car = { id: '1', type: InsuranceTypes.auto } as InsuranceCardModel;
const home = { ...car, type: InsuranceTypes.home };

/**
 * Builds a backend response in which every given code is enabled.
 */
const on = (...codes: string[]): MockResponse => ({
  data: { InfoServiziApp: codes.map((Codice): ServiceRecord => ({ Codice, Abilitato: true })) },
});

/** Opens the services tab while the policies are loading. */
const open = async (first: MockResponse) => {
  // A mock function, so that tests can count the requests and change the reply later.
  const respond = jest.fn(() => first);
  const app = runPolicyWorkers({ GetAbilitazioneServiziApp: () => respond() }, {}, actionWatcher);
  const { screens } = mockNavigator({ top: 'Services' });
  // Advances the timers after the dispatch, so that the workers have reacted before the test goes
  // on.
  const run = (action: Parameters<typeof app.dispatch>[0]) =>
    act(async () => {
      app.dispatch(action);
      await advanceTimers();
    });
  // Requests the services before the tab is rendered, which counts as a round of requests of its
  // own.
  await run(getServicesLoading());

  const draw = () => (
    <Provider store={app}>
      <Services />
    </Provider>
  );
  jest.mocked(useIsOnTop).mockReturnValue(true);
  const { rerender } = render(draw());
  await act(advanceTimers);

  return {
    ...app,
    respond,
    run,
    screens,
    /** Opens another tab, then this one again. */
    comeBack: async () => {
      // The render without focus is needed: the tab reacts to the change from unfocused to
      // focused, not to another render with focus.
      jest.mocked(useIsOnTop).mockReturnValue(false);
      rerender(draw());
      jest.mocked(useIsOnTop).mockReturnValue(true);
      rerender(draw());
      await act(advanceTimers);
    },
  };
};

/**
 * Takes the first match, as a text may appear more than once.
 */
const press = (name: string) => fireEvent.click(screen.getAllByText(name)[0]);
/**
 * `queryByText` throws on several matches, so this suits only texts that appear once.
 */
const has = (name: string) => screen.queryByText(name) !== null;

const TOW_TRUCK = 'Richiedi carroattrezzi';

// Failed policies count as a possible car: the tow truck is hidden only if the policies are known
// and hold none.
test.each([
  ['a car', getInsurancesSuccessAction([home, car]), true],
  ['a home only', getInsurancesSuccessAction([home]), false],
  ['policies that failed to load', getInsurancesErrorAction(true), true],
])('the tow truck is offered only where it can be needed: with %s', async (_, result, expected) => {
  const { run } = await open(on('39'));
  expect(has('La tua agenzia')).toBe(false);
  await run(result);
  // The agency tile proves that the list is drawn, so a missing tow truck isn't just a list that
  // is still waiting.
  expect([has('La tua agenzia'), has(TOW_TRUCK)]).toEqual([true, expected]);
});

const CUSTOMER_SERVICE = 'Servizio clienti';

test('policies that are late hide no service, and remove the tow truck if it is not needed', async () => {
  const { run } = await open(on('39'));
  expect(has(CUSTOMER_SERVICE)).toBe(false);
  // One more round of timers ends the wait for the policies, and the services appear without them.
  await act(advanceTimers);
  expect([has(CUSTOMER_SERVICE), has(TOW_TRUCK)]).toEqual([true, true]);
  await run(getInsurancesSuccessAction([home]));
  expect([has(CUSTOMER_SERVICE), has(TOW_TRUCK)]).toEqual([true, false]);
});

test('reloading the policies keeps the services on the screen', async () => {
  const { run, dispatch } = await open(on('39'));
  await run(getInsurancesSuccessAction([car]));
  // Dispatched without `run`: the timers stand still, so the check sees the tab while the policies
  // are loading again.
  act(() => void dispatch(getInsurancesLoadingAction()));
  expect(has(TOW_TRUCK)).toBe(true);
});

test('services that failed to load are retried each time the tab is focused', async () => {
  const { respond, run, comeBack } = await open({ status: 500 });
  await run(getInsurancesSuccessAction([car]));
  const ATTEMPTS = 3;
  // Six requests: three attempts for the load started by `open`, and three more once the tab is
  // shown.
  expect(respond).toHaveBeenCalledTimes(2 * ATTEMPTS);
  await comeBack();
  expect(respond).toHaveBeenCalledTimes(3 * ATTEMPTS);
  respond.mockReturnValue(on('39'));
  await comeBack();
  expect(has(TOW_TRUCK)).toBe(true);
  await comeBack();
  // The successful reply took one request, making ten in all, and the last return to the tab adds
  // none.
  expect(respond).toHaveBeenCalledTimes(3 * ATTEMPTS + 1);
});

/** Opens the services tab of a customer whose record isn't loaded. */
const openWithoutCustomer = (auth: Partial<AuthState>) => {
  const { actions, wrapper } = mockStore({
    auth: { ...authInitialState, ...auth },
    insurances: insurancesInitialState,
    services: servicesInitialState,
  });
  mockNavigator({ top: 'Services' });
  render(<Services />, { wrapper });
  return actions;
};

test('while the customer record hangs, customer service is still offered', async () => {
  openWithoutCustomer({ load: true });
  // The record stays in loading for good, so only the passing of time can bring up customer
  // service.
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(has(CUSTOMER_SERVICE)).toBe(true);
});

test('when the customer record failed to load, customer service is offered, and the others can be retried', () => {
  const actions = openWithoutCustomer({ load: false, error: true });
  expect(has(CUSTOMER_SERVICE)).toBe(true);
  // Empties the same array that the store fills, so that only the action caused by the press is
  // compared.
  actions.length = 0;
  press('Riprova');
  expect(actions).toMatchObject([{ type: 'GET_USER_BY_CODE_USER_LOADING' }]);
});

test('each known service opens its own screen', async () => {
  const { run, screens, actions } = await open(
    on('39', '47', '49', '51', '52', '53', '54', '55', '57', '38', 'of tomorrow'),
  );
  await run(getInsurancesSuccessAction([car]));
  actions.length = 0;
  // Presses all the tiles in turn; the buttons are collected once, before the first press.
  screen.getAllByRole('button').forEach((card) => fireEvent.click(card));
  // Lists the screens first and the actions after them, so this isn't the overall order of the
  // presses. The exact match also shows that the unknown code opens nothing.
  expect([...screens.map(({ name }) => name), ...actions.map(({ type }) => type)]).toEqual([
    'TowTruckPlates',
    'CuralisInsurances',
    'BookingHomeInsurances',
    'Medicine',
    'YourAgency',
    'OpenAccidentInsurances',
    'AccidentHealthInsurance',
    'BookingInsurances',
    'ClientServiceOptions',
    'SearchServices',
    'AlertWeather',
    'LicensePlateVerification',
    'START_MEDVOLA_V2_LOADING',
    'POST_MEDVOLA_LOADING',
  ]);
  // The phone call is neither a screen nor an action, so it is checked apart.
  expect(openLink).toHaveBeenCalledWith('tel:+39800000011');
});

test('a service with a logo for a title has an accessible name', async () => {
  const { run } = await open(on('57'));
  await run(getInsurancesSuccessAction([]));
  // Searches by role and name, because a logo in place of the title leaves no text to find.
  expect(screen.getByRole('button', { name: /Curalis/ })).toBeTruthy();
});

test('a telemedicine with guarantees lets the customer choose', async () => {
  // Code 56 makes the difference: in the test of all the services, 55 without it opens no
  // `Medvola` screen.
  const { run, screens } = await open(on('55', '56'));
  await run(getInsurancesSuccessAction([]));
  press('Altri servizi');
  expect(screens).toMatchObject([{ name: 'Medvola' }]);
});

test('a service that is switched off remotely opens the explanation', async () => {
  const { run, screens } = await open(on('39'));
  await run(getInsurancesSuccessAction([car]));
  // Changed after the tab is drawn, to show that the switch also reaches tiles already on the
  // screen.
  await configure({ btn_carroattrezzi: 'false' });
  press(TOW_TRUCK);
  expect(screens).toMatchObject([
    { name: 'UnavailableService', params: { from: 'services', title: TOW_TRUCK, image: 'ic_carroattrezzo' } },
  ]);
});
