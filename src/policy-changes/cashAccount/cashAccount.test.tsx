import { act, fireEvent, screen } from '@testing-library/react';
import { combineReducers, type UnknownAction } from 'redux';
import { authInitialState } from '@/access/state';
import { mockEndpoints, getPayload, type MockResponse } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { actionWatcher as encryptionWatcher } from '@/core/encryption/watcher';
import { navigateTo } from '@/core/navigation/navigator';
import { renderScreens, getOpenRoutes, mockNavigator } from '@/core/navigation/testing';
import { advanceTimers, runWorkers } from '@/core/workers/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import { press } from '../testing';
import { postRequestMngPlanLoading, postRequestRedemptionLoading } from './actions';
import { PlanManagement } from './PlanManagement';
import { Redemption } from './Redemption';
import { actionWatcher } from './watcher';

jest.mock('@/platform/thirdParty/analytics');
jest.useFakeTimers();

const policy = { number: '905/1', key: 'K', annualPrize: '', additionalInfo: { iban: 'IT1' } } as never;

test.each([
  ['Redemption', Redemption, 'Conferma', 1, { Iban: 'IT1' }, 'riscatto'],
  [
    'PlanManagement',
    PlanManagement,
    'Invia richiesta',
    3,
    { CodiceStato: '', Frazionamento: 'Annuale' },
    'gestione_piano',
  ],
] as const)('the form %s sends valid amounts only, and can be sent again after an error', async (...row) => {
  const [name, Form, button, attempts, order, Azione] = row;
  let isDown = true;
  const sent = mockEndpoints({
    GestionePianoContopolizzaCash: () => (isDown ? { status: 500 } : { data: { Success: true } }),
    EncryptAES: ({ Data }) => ({ data: { Result: `<${Data}>` } }),
  });
  const auth = { ...authInitialState, token: 'Bearer token', clientCode: '1' };
  const store = runWorkers(combineReducers({ auth: () => auth, mock: mockReducer }), function* () {
    yield* actionWatcher();
    yield* encryptionWatcher();
  });
  renderScreens({ Home: null, [name]: Form, LoadingModal: null, Error: ErrorModal, Success: null }, store);
  act(() => navigateTo(name, { policy }));
  const type = (value: string) =>
    fireEvent.change(screen.getByRole('textbox', { name: 'Importo' }), { target: { value } });

  type('100.5');
  await press(button);
  expect(sent).toEqual([]);

  type('100.50');
  await press(button);
  expect(sent).toHaveLength(attempts);
  await press('Ho capito');
  isDown = false;
  fireEvent.click(screen.getByText(button));
  await press(button);
  expect(sent.slice(attempts).map(getPayload)).toEqual([
    expect.objectContaining({ ...order, IdPolizza: '905/1', Importo: '100.50' }),
    expect.objectContaining({ Data: 'K' }),
  ]);
  expect(logEvent).toHaveBeenLastCalledWith('polizza', { ID: '<K>', Azione, Premio: '', Importo: '100.50' });
  expect(getOpenRoutes()).toEqual(['Home', 'Success']);
});

const mayHaveArrived = expect.objectContaining({ title: 'La tua richiesta potrebbe essere già arrivata' });

const withdrawal = postRequestRedemptionLoading(policy, '100');

test.each<[string, UnknownAction, MockResponse, object]>([
  ['a withdrawal without a response', withdrawal, { status: 500 }, mayHaveArrived],
  ['a withdrawal with a web page as response', withdrawal, { data: '<html>' }, mayHaveArrived],
  ['a withdrawal with a response that has no result', withdrawal, { data: {} }, mayHaveArrived],
  ['a withdrawal that was rejected', withdrawal, { data: { Success: false } }, {}],
  ['a withdrawal with a wrong request', withdrawal, { status: 400 }, {}],
  ['a withdrawal after too many requests', withdrawal, { status: 429 }, {}],
  [
    'a plan, which can be sent twice',
    postRequestMngPlanLoading(policy, 'Annuale', '100'),
    { status: 500 },
    {},
  ],
])('the error after %s tells whether it must not be sent again', async (_, order, response, params) => {
  mockEndpoints({ GestionePianoContopolizzaCash: response });
  const { screens } = mockNavigator();
  const reducer = combineReducers({ auth: () => authInitialState, mock: mockReducer });
  runWorkers(reducer, actionWatcher).dispatch(order);
  await advanceTimers();
  expect(screens.at(-1)).toEqual({ name: 'Error', params });
});

test('an order has the day on which it is sent', () => {
  jest.setSystemTime(new Date(2026, 1, 1, 23, 59));
  renderScreens({ Home: null, PlanManagement }, runWorkers(mockReducer, actionWatcher));
  act(() => navigateTo('PlanManagement', { policy }));
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('02/02/2026')).toBeTruthy();
});
