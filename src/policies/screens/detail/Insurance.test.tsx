import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { getUrl, type MockResponses, getPayload } from '@/core/backend/testing';
import { tryGoBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, setTestNavigator, swipeBack } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { onHardwareBack } from '@/platform/input/hardwareBack';
import { logEvent } from '@/platform/thirdParty/analytics';
import * as actions from '@/policies/model/actions';
import { minimalDetailRecord } from '@/policies/model/detail/testing';
import { runPolicyWorkers } from '@/policies/model/testing';
import { requestsInitialState } from '@/requests/state';
import { tooltipsInitialState } from '@/ui/tour/state';
import { Insurance } from './Insurance';

jest.mock('@/platform/thirdParty/analytics');
jest.useFakeTimers({ now: new Date(2026, 5, 1) });

const Stack = createStackNavigator();
const Empty = () => null;
const others = { request: requestsInitialState, tooltips: tooltipsInitialState };

/** The suspension ends in five months. */
const suspended = { ListaValori: [{ Testo: 'Data sospensione polizza', Valore: '01/05/2025' }] };

const responses: MockResponses = {
  GetDettaglioEstesoPolizza: ({ ChiavePolizza: key }) => ({
    data: {
      ...minimalDetailRecord,
      EtichettaWeb: "Per l'auto",
      NomeProdotto: `Policy ${key}`,
      ...(key === 'suspended' && { Anagrafica: suspended }),
    },
  }),
  GetListaPolizze: { data: [] },
  'GetBottoniByPolizze/v1.0': { data: { GetBottoniByPolizzeResult: [] } },
};

onHardwareBack(tryGoBack);

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Opens a policy's page above the home screen. */
const open = async (params: { id: string; isActive?: boolean }, more: MockResponses = {}) => {
  const store = runPolicyWorkers({ ...responses, ...more });
  const getState = () => ({ ...others, ...store.getState() });
  render(
    <Provider store={{ ...store, getState } as never}>
      <NavigationContainer ref={setTestNavigator}>
        <Stack.Navigator screenOptions={{ headerBackAccessibilityLabel: 'Indietro' }}>
          <Stack.Screen component={Empty} name="Home" />
          <Stack.Screen component={Insurance as ComponentType} name="Insurance" />
          <Stack.Screen component={Empty} name="WebPage" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {
    store.dispatch(actions.getInsurancesLoadingAction());
    await advanceTimers();
  });
  act(() => navigateTo(Screens.insurance, params));
  const loads = () =>
    store.sent
      .filter((call) => getUrl(call).endsWith('GetDettaglioEstesoPolizza'))
      .map((call) => getPayload(call).ChiavePolizza);
  return { ...store, loads };
};

const pressBack = () => act(async () => void fireEvent.keyDown(document, { key: 'Escape' }));
const press = async (name: string) => {
  fireEvent.click(screen.getByText(name));
  await wait(1000);
};

const MANAGE = 'Gestisci la tua polizza';
/** Returns the accessible parts of the page, of the panel and of the reminder. */
const shown = () =>
  screen
    .queryAllByText(/^(Policy .+|Gestisci polizza|Scadenza sospensione)$/)
    .filter((title) => !title.closest('[aria-hidden=true]'))
    .map(({ textContent }) => textContent);

test('a policy shows nothing of the one that was open before it', async () => {
  await open({ id: 'suspended' });
  await wait(1000);
  expect(shown()).toEqual(['Policy suspended', 'Scadenza sospensione']);
  await press('Ok');
  expect(shown()).toEqual(['Policy suspended']);

  act(() => navigateTo(Screens.insurance, { id: 'a' }));
  expect(shown()).toEqual([]);
  await wait(1000);
  expect(shown()).toEqual(['Policy a']);
});

test('a policy that fails to load can be retried', async () => {
  let isDown = true;
  const respond = responses.GetDettaglioEstesoPolizza as (fields: object) => object;
  await open(
    { id: 'a' },
    { GetDettaglioEstesoPolizza: (fields) => (isDown ? { status: 500 } : respond(fields)) },
  );
  await wait(1000);
  expect(screen.queryByText('Riprova')).toBeNull();
  await wait(5000);
  isDown = false;
  await press('Riprova');
  expect(shown()).toEqual(['Policy a']);
});

test("returning to a policy's page shows that policy, not the one opened meanwhile", async () => {
  const { dispatch, loads } = await open({ id: 'a' });
  await wait(1000);
  act(() => navigateTo(Screens.webPage, { uri: 'https://a.b' }));
  await act(async () => void dispatch(actions.getInsuranceDetailLoadingAction('b')));
  await wait(1000);
  expect(loads()).toEqual(['a', 'b']);

  await pressBack();
  await wait(1000);
  expect(shown()).toEqual(['Policy a']);
});

test.each([
  ['the back button', pressBack],
  ['a swipe', () => act(async () => swipeBack())],
])('%s closes the panel before the policy', async (_, leave) => {
  await open({ id: 'a' });
  await wait(1000);
  await press(MANAGE);
  expect(shown()).toEqual(['Gestisci polizza']);
  expect(screen.queryByLabelText('Indietro')).toBeNull();

  await leave();
  expect(shown()).toEqual(['Policy a']);
  expect(screen.getByLabelText('Indietro')).toBeTruthy();
  expect(getOpenRoutes()).toEqual(['Home', 'Insurance']);

  await press(MANAGE);
  act(() => navigateTo(Screens.insurance, { id: 'b' }));
  await wait(1000);
  expect(shown()).toEqual(['Policy b']);

  await leave();
  expect(getOpenRoutes()).toEqual(['Home']);
  expect(logEvent).toHaveBeenLastCalledWith('show_medallia_insurance_detail_back');
});

test('an archived policy has no services, not even after a refresh', async () => {
  const { loads } = await open({ id: 'a', isActive: false });
  await wait(5000);
  await press('Aggiorna i dati visualizzati');
  await wait(5000);
  expect(loads()).toEqual(['a', 'a']);
  expect(shown()).toEqual(['Policy a']);
  expect(screen.queryByText(MANAGE)).toBeNull();
});

test('the services are disabled during a refresh, and enabled again if the list of policies fails', async () => {
  let isDown = false;
  await open({ id: 'a' }, { GetListaPolizze: () => (isDown ? { status: 500 } : { data: [] }) });
  await wait(5000);
  isDown = true;
  await press('Aggiorna i dati visualizzati');
  const canManage = () => !screen.getByText(MANAGE).closest('button')!.disabled;
  expect(canManage()).toBe(false);
  await wait(5000);
  expect(canManage()).toBe(true);
});
