import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { getUserByUserCodeErrorAction, getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { UserModel } from '@/access/models/user';
import { rootReducer } from '@/app/store/rootReducer';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { logEvent } from '@/platform/thirdParty/analytics';
import {
  getInsurancesButtonsSuccessAction,
  getInsurancesErrorAction,
  getInsurancesLoadingAction,
  getInsurancesRefreshSuccessAction,
  getInsurancesSuccessAction,
  setAdditionalInfoLoading,
} from '@/policies/model/actions';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { HomeScreen } from './HomeScreen';

jest.mock('@/platform/thirdParty/analytics');

const { auto, home, business } = InsuranceTypes;

const customer = (Nome: string) =>
  new UserModel({ CodiceCliente: '1', DescTipoCliente: 'Persona fisica', Nome });

const button = new InsuranceButtonModel({ ChiavePolizza: 'K', Tipo: 'BTT_PAGA_RATA', InfoAddizionali: [] });

const policy = (name: string, type: InsuranceTypes): InsuranceCardModel => ({
  ...new InsuranceCardModel({ ChiavePolizza: name, NomeProdotto: name }),
  type,
  isActive: true,
});

const openHome = (...happened: UnknownAction[]) => {
  const actions: UnknownAction[] = [];
  const store = createStore((state: ReturnType<typeof rootReducer> | undefined, action: UnknownAction) => {
    actions.push(action);
    return rootReducer(state, action);
  });
  happened.forEach(store.dispatch);
  actions.length = 0;
  render(
    <Provider store={store}>
      <HomeScreen />
    </Provider>,
  );
  return { actions, happens: (...next: UnknownAction[]) => act(() => next.forEach(store.dispatch)) };
};

const list = (...cards: InsuranceCardModel[]) => getInsurancesSuccessAction(cards);
const withButtons = (...insurances: InsuranceCardModel[]) =>
  getInsurancesButtonsSuccessAction({
    buttons: {},
    insurances: insurances.map((card) => ({ ...card, button })),
  });

const anna = getUserByUserCodeSuccessAction(customer('Anna'));
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
const isThere = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

test.each([
  ['Anna', 'Ciao Anna'],
  ['x'.repeat(24), `Ciao ${'x'.repeat(24)}`],
  ['x'.repeat(25), 'Ciao'],
])('greets %s with "%s"', (name, greeting) => {
  openHome(getUserByUserCodeSuccessAction(customer(name)));
  expect(screen.getAllByRole('heading')[0].textContent?.trim()).toBe(greeting);
});

test('if the customer record fails to load, the customer can retry or log out', () => {
  const { actions } = openHome(getUserByUserCodeErrorAction());
  act(() => ['Riprova', 'Esci'].forEach(press));
  expect(actions.map(({ type }) => type)).toEqual(['GET_USER_BY_CODE_USER_LOADING', 'DO_LOGOUT_LOADING']);
});

const cards = [policy('Car', auto), policy('House', home), policy('Shop', business)];

test('Home stays unchanged during a reload, and nothing can be paid twice', () => {
  const { happens } = openHome(anna, list(...cards), withButtons(...cards));
  press(/^Casa/);
  happens(setAdditionalInfoLoading(customer('Anna'), button.info, 'House'));
  expect(isThere('House')).toBe(true);

  happens(getInsurancesLoadingAction());
  expect(screen.getByRole('button', { name: 'Paga la Rata' }).getAttribute('aria-disabled')).toBe('true');
  happens(list(...cards));
  expect(isThere('House')).toBe(true);
});

test('a refresh is shown when its buttons have loaded, and keeps the active tab', () => {
  const [car, house] = cards;
  const toBuy = { ...policy('Caravan', auto), documentLock: true };
  const { happens } = openHome(anna, list(car, house, toBuy));
  happens(getInsurancesButtonsSuccessAction({ buttons: {}, insurances: [car, house, toBuy] }));
  const houses = ['Villa', 'Cottage'].map((name) => policy(name, home));

  happens(getInsurancesRefreshSuccessAction([car, ...houses, { ...toBuy, documentLock: false }]));
  expect([isThere('Car'), isThere('Caravan')]).toEqual([true, false]);
  happens(withButtons(car, ...houses));
  expect([isThere('Car'), isThere('Villa')]).toEqual([true, false]);
});

test('of a policy that was listed twice, no card stays on the screen', () => {
  const [car] = cards;
  const { happens } = openHome(anna, list(car, { ...car }, policy('Caravan', auto)));
  happens(list(policy('Caravan', auto)));
  expect([isThere('Car'), isThere('Caravan')]).toEqual([false, true]);
});

test('opened categories and policies are sent to the analytics', () => {
  jest.mocked(logEvent).mockClear();
  openHome(anna, list(...cards));
  press(/^Casa/);
  press(/^House/);
  expect(jest.mocked(logEvent).mock.calls.map(([, details]) => details?.click_name)).toEqual([
    'click_polizza_homepage/casa',
    'click_dettaglio_polizza/altro',
  ]);
});

test('if the active tab disappears with its last policy, the first tab becomes active', () => {
  const { happens } = openHome(anna, list(...cards), withButtons(...cards));
  press(/^Impresa/);
  happens(getInsurancesLoadingAction(), list(cards[0]), withButtons(cards[0]));
  expect(isThere('Car')).toBe(true);
  expect(isThere('Aggiorna i dati visualizzati')).toBe(true);
});

test('the empty state is shown only after a response', () => {
  const { actions, happens } = openHome(anna, getInsurancesLoadingAction());
  expect(isThere(/Nessuna polizza/)).toBe(false);
  happens(getInsurancesErrorAction(true));
  press('Riprova');
  expect(actions.at(-1)?.type).toBe('GET_INSURANCES_LOADING');
  expect(isThere(/Nessuna polizza|Riprova/)).toBe(false);
  happens(list());
  expect(isThere('Nessuna polizza Auto')).toBe(true);
  expect(isThere('Aggiorna i dati visualizzati')).toBe(false);
});
