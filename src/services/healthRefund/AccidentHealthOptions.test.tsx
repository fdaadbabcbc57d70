/*
 * Renders the refund options among stub screens, with the policy workers running against mocked
 * responses, and checks which routes are open, what is requested and what is logged. `open` sets
 * the scene: it builds the store, loads a first policy if asked, then navigates to policy "a".
 * Timers are fake, so a load stays under way until a test advances them, which makes the loading
 * modal visible in the route list.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { AuthState } from '@/access/state';
import type { MockResponse } from '@/core/backend/testing';
import { getTopRoute, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { requestPageCamera } from '@/platform/webView/WebView';
import { getInsuranceDetailLoadingAction } from '@/policies/model/actions';
import { getOptionsForUrl } from '@/policies/model/detailButtons/assistanceSignOn';
import { runPolicyWorkers } from '@/policies/model/testing';
import { AccidentHealthOptions } from './AccidentHealthOptions';

jest.mock('@/platform/thirdParty/analytics');
jest.mock('@/platform/webView/WebView');
jest.useFakeTimers();

/**
 * Cookies are there by default, so that only the policy can hold up the screen.
 */
const session: Partial<AuthState> = { cookies: { PD: '1' } };
const REFUNDS = 'https://salute.example/rimborsi';

const detail = {
  NumeroPolizza: '1',
  BeniAssicurati: { ListaBeni: [] },
  Pagamenti: { ListaPagamenti: [] },
  Anagrafica: { ListaValori: [] },
  ListaPulsantiOD: [{ Codice: 'CONSULTAZIONE_RIMBORSI', Url: REFUNDS }],
};

/** Opens Home, optionally loads the policy `opened`, then opens the refunds of policy "a". */
const open = async (opened?: string, response: MockResponse = { data: detail }, customer = session) => {
  const load = jest.fn((): MockResponse => ({ data: detail }));
  const store = runPolicyWorkers({ GetDettaglioEstesoPolizza: load }, customer);
  renderScreens({ Home: null, AccidentHealthOptions, LoadingModal: null, Error: null, WebPage: null }, store);
  if (opened) await act(async () => void store.dispatch(getInsuranceDetailLoadingAction(opened)));
  await act(advanceTimers);
  // Forgets the preparatory request and switches to `response`, so that a test counts and shapes
  // only what is requested for policy "a".
  load.mockClear().mockReturnValue(response);
  act(() => navigateTo(Screens.accidentHealthOptions, { id: 'a' }));
  return load;
};

test('a screen that opens over the loading modal stays when the policy has loaded', async () => {
  await open();
  expect(getOpenRoutes()).toEqual(['Home', 'AccidentHealthOptions', 'LoadingModal']);
  // Opens above the modal while the policy is still loading. Closing the modal must then take it
  // out from beneath, not remove the top route.
  act(() => navigateTo(Screens.error));
  await act(advanceTimers);
  expect(getOpenRoutes()).toEqual(['Home', 'AccidentHealthOptions', 'Error']);
});

test('a policy that is open already is not loaded again, and opens its refund pages', async () => {
  const load = await open('a');
  await act(advanceTimers);
  expect(load).not.toHaveBeenCalled();

  // `detail` has no button for requesting a refund, so this option has no address and pressing it
  // opens nothing.
  fireEvent.click(screen.getByText(/^Se hai sostenuto/));
  expect(getOpenRoutes()).toEqual(['Home', 'AccidentHealthOptions']);
  fireEvent.click(screen.getByText('Consulta le tue richieste'));
  expect(getTopRoute()).toMatchObject({
    name: 'WebPage',
    params: getOptionsForUrl(REFUNDS, session.cookies),
  });
  // The single entry also proves that the press without an address was not logged.
  expect(jest.mocked(logEvent).mock.calls).toEqual([['rimborso_salute_consulta_richieste']]);
});

test('cookies that never arrive keep the customer waiting for 15 seconds at most', async () => {
  // `undefined` selects the default response. Policy "a" is open already, so only the missing
  // cookies keep the modal up.
  await open('a', undefined, {});
  await act(advanceTimers);
  expect(getOpenRoutes()).toEqual(['Home', 'AccidentHealthOptions', 'LoadingModal']);
  await act(advanceTimers);
  expect(getOpenRoutes()).toEqual(['Home', 'AccidentHealthOptions']);
});

test('the camera is asked for only before the page that requests a refund', async () => {
  // Both buttons share one address, so the camera request can depend only on the option that was
  // pressed.
  const links = ['CONSULTAZIONE_RIMBORSI', 'APERTURA_RIMBORSO'].map((Codice) => ({ Codice, Url: REFUNDS }));
  await open('b', { data: { ...detail, ListaPulsantiOD: links } });
  await act(advanceTimers);

  fireEvent.click(screen.getByText('Consulta le tue richieste'));
  expect(requestPageCamera).not.toHaveBeenCalled();
  act(() => swipeBack());
  fireEvent.click(screen.getByText(/^Se hai sostenuto/));
  expect(requestPageCamera).toHaveBeenCalledTimes(1);
  expect(getTopRoute()?.name).toBe('WebPage');
});

test('a policy that fails to load shows no other one, and can be retried', async () => {
  // Policy "b" loads well first; the failure applies to "a". The buttons of "b" must not appear in
  // its place.
  const load = await open('b', { status: 500 });
  await act(advanceTimers);
  expect(getOpenRoutes()).toEqual(['Home', 'AccidentHealthOptions']);
  expect(screen.queryByText('Consulta le tue richieste')).toBeNull();

  // From here on requests succeed, so the retry brings the options back.
  load.mockReturnValue({ data: detail });
  fireEvent.click(screen.getByText('Riprova'));
  await act(advanceTimers);
  expect(screen.getByText('Consulta le tue richieste')).toBeTruthy();
});
