import { fireEvent, render, screen } from '@testing-library/react';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { RouteParams } from '@/core/navigation/routeParams';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { mockDevice } from '@/platform/testing';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { insurancesInitialState, type InsurancesState } from '@/policies/model/state';
import { InsuranceSelect } from './InsuranceSelect';

const { auto, saves, saveLife, home, other } = InsuranceTypes;

const policy = (id: string, type: InsuranceTypes, more: Partial<InsuranceCardModel> = {}) => ({
  ...new InsuranceCardModel({ ChiavePolizza: id, NomeProdotto: id, NumeroPolizza: `n-${id}` }),
  type,
  isActive: true,
  ...more,
});

const loaded = {
  ...insurancesInitialState,
  load: true,
  loadList: false,
  loadArchive: false,
  list: [
    policy('car', auto, { productCode: 'C50C' }),
    policy('savings', saves, { productCode: '006A' }),
    policy('pension', saveLife),
    policy('suspended', saves, { isActive: false }),
  ],
  listArchive: [policy('old', home, { isActive: false })],
};

type Params = RouteParams['InsuranceSelect'];

const open = (params: Params, insurances: Partial<InsurancesState> = {}, auth = {}) => {
  const { open: routes, screens } = mockNavigator({ top: 'AppointmentRequest' });
  routes.push({ name: 'InsuranceSelect', key: 'picker' });
  const { actions, wrapper } = mockStore({ insurances: { ...loaded, ...insurances }, auth });
  const { container } = render(<InsuranceSelect route={{ key: 'picker', params }} />, { wrapper });
  return { actions, container, screens, routes };
};

const names = () => screen.queryAllByRole('button').map(({ textContent }) => textContent?.split('Numero')[0]);

beforeEach(() => mockDevice({}));

test.each<[Params, string, string[]]>([
  [undefined, 'Polizze', ['car', 'savings', 'pension', 'suspended']],
  [{ type: auto }, 'Veicoli e viaggi', ['car']],
  [{ type: saves }, 'Risparmio', ['savings', 'pension']],
  [{ type: saveLife }, 'Per la previdenza', ['pension']],
  [{ type: other }, 'Polizze', []],
  [{ type: NaN }, 'Polizze', []],
  [{ onSelectActionType: 'taxDeclaration' }, 'Polizze', ['car']],
  [{ onSelectActionType: 'accidents', insuranceToFilter: ['old', 'car'] }, 'Polizze', ['car', 'old']],
  [{ onSelectActionType: 'accidents', insuranceToFilter: [] }, 'Polizze', []],
])('the list opened with %j shows the right policies', (params, title, expected) => {
  open(params);
  expect(screen.getByRole('heading').textContent).toBe(title);
  expect(names()).toEqual(expected);
});

test('each company has its own products for the tax declaration', () => {
  mockDevice({ company: '3' });
  open({ onSelectActionType: 'taxDeclaration' });
  expect(names()).toEqual(['savings']);
});

test.each<[Params, string]>([
  [{ type: home }, 'Nessuna polizza CasaVuoi saperne di più?La tua casa'],
  [{ onSelectActionType: 'callMeBack', type: home }, 'Nessuna polizzaLa tua casa'],
])('the list opened with %j shows a message if there is no policy', (params, text) => {
  expect(open(params).container.textContent).toContain(text);
});

test('a pressed policy opens, and the list stays', () => {
  const { screens, routes } = open({ type: auto });
  fireEvent.click(screen.getByText('car'));
  expect(screens).toEqual([{ name: 'Insurance', params: { id: 'car', isActive: true } }]);
  expect(routes.map(({ name }) => name)).toContain('InsuranceSelect');
});

test('the first policy that is pressed is returned to the form, which is shown again', () => {
  const { actions, routes } = open({ onSelectActionType: 'callMeBack' });
  fireEvent.click(screen.getByText('car'));
  fireEvent.click(screen.getByText('savings'));
  expect(actions).toEqual([{ type: 'SET_APPOINTMENT_REQUEST', payload: { insurance: 'n-car' } }]);
  expect(routes.map(({ name }) => name)).toEqual(['AppointmentRequest']);
});

test("a screen that opened the selection itself gets the policy's key and name", () => {
  const callback = jest.fn();
  const { actions } = open({ onSelectActionType: 'accidents', callback });
  fireEvent.click(screen.getByText('car'));
  expect(callback.mock.calls).toEqual([['car', 'car']]);
  expect(actions).toEqual([]);
});

const inForce = { type: 'GET_INSURANCES_LOADING' };
const archive = { type: 'GET_INSURANCES_ARCHIVE_LOADING' };
const customer = { type: 'GET_USER_BY_CODE_USER_LOADING' };

test.each<[string, Params, Partial<InsurancesState>, object, object[]]>([
  ['the policies in force', { type: auto }, { errorList: true, errorArchive: true }, {}, [inForce]],
  [
    'the archive, if the list needs it',
    { insuranceToFilter: ['old'] },
    { errorArchive: true },
    {},
    [archive],
  ],
  ['the customer record', { type: auto }, { loadList: true }, { error: true, loads: {} }, [customer]],
])('a failed load of %s can be retried', (_, params, failed, auth, expected) => {
  const { actions } = open(params, failed, auth);
  expect(screen.queryByText(/Nessuna polizza/)).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Riprova' }));
  expect(actions).toMatchObject(expected);
});
