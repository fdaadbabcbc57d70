import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { getAgencyByCodeSuccessAction, getAgencyForInsuranceError } from '@/access/actions/agency';
import { getUserByUserCodeErrorAction } from '@/access/actions/customer';
import type { AgencyModel } from '@/access/models/agency';
import { rootReducer } from '@/app/store/rootReducer';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { mockNavigator } from '@/core/navigation/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { getInsurancesLoadingAction, getInsurancesSuccessAction } from '@/policies/model/actions';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { getServicesSuccess } from '@/services/catalogue/actions';
import { CodiceServizio } from '@/services/catalogue/models/codiceServizio';
import { ServicesModel } from '@/services/catalogue/models/services';
import { getJakalaSSOInfoLoadingAction, getJakalaSSOInfoSuccessAction } from '../loyalty/actions';
import { LoyaltySsoInfoModel } from '../loyalty/models/loyaltySsoInfo';
import { Menu } from './Menu';

jest.mock('@/platform/thirdParty/analytics');

/** Opens the menu after these actions, with these remote values. */
const open = async (news: UnknownAction[] = [], values: Record<string, string> = {}) => {
  remoteConfiguration.readAll = async () => values;
  await act(reloadActiveValues);
  const store = createStore(rootReducer);
  const { screens } = mockNavigator({ top: 'Menu' });
  const hear = (action: UnknownAction) => act(() => store.dispatch(action));
  render(
    <Provider store={store}>
      <Menu />
    </Provider>,
  );
  news.forEach(hear);
  return { screens, hear };
};

/** The last match, because a heading may have the same text. */
const find = (name: string) => screen.queryAllByText(name).at(-1)?.closest('button');
const press = (name: string) => fireEvent.click(find(name)!);
const has = (name: string) => !!find(name);

const business = { id: '1', type: InsuranceTypes.business, isActive: true } as InsuranceCardModel;
const policies = (...list: InsuranceCardModel[]) => getInsurancesSuccessAction(list);
const site = (Url?: string) => getJakalaSSOInfoSuccessAction(new LoyaltySsoInfoModel({ Token: 'a+b', Url }));

const BUSINESS = 'Impresa';
const LOYALTY = 'Corvena 5093 Per Te';

test.each<[string, UnknownAction[], Record<string, string>, boolean, boolean]>([
  ['a customer whose data is loading', [], {}, false, false],
  ['a loyal company', [policies(business), site('https://loyalty')], {}, true, true],
  [
    'a customer whose business policy has ended',
    [policies({ ...business, isActive: false })],
    {},
    false,
    false,
  ],
  ['a member without a site', [site()], {}, false, false],
  ['a member whose site is closed', [site('https://loyalty')], { loyalty: 'disabled' }, false, false],
])('%s sees only the rows that open a screen', async (_, news, values, hasBusiness, hasLoyalty) => {
  await open(news, values);
  expect([has(BUSINESS), has(LOYALTY)]).toEqual([hasBusiness, hasLoyalty]);
});

test('rows stay visible, and open their pages, while their data reload', async () => {
  const { screens, hear } = await open([policies(business), site('https://loyalty')]);
  hear(getInsurancesLoadingAction());
  hear(getJakalaSSOInfoLoadingAction());
  expect([has(BUSINESS), has(LOYALTY)]).toEqual([true, true]);

  press(LOYALTY);
  hear(site('https://loyalty/new'));
  press(LOYALTY);
  expect(screens).toMatchObject([
    { name: 'WebPage', params: { uri: 'https://loyalty', body: 'p=a+b' } },
    { name: 'WebPage', params: { uri: 'https://loyalty/new', body: 'p=a+b' } },
  ]);
  hear(policies());
  expect(has(BUSINESS)).toBe(false);
});

test('a row opens its screen and is sent to the analytics by its text key', async () => {
  const { screens } = await open();
  press('Casa');
  expect(logEvent).toHaveBeenCalledWith('menu', {
    label: 'menu/menu.menu_insurances_list_title/menu.menu_house_item_title',
  });
  expect(screens).toEqual([{ name: 'InsuranceSelect', params: { type: InsuranceTypes.home } }]);
});

test.each<[string, UnknownAction, string, string]>([
  [
    'known',
    getAgencyByCodeSuccessAction({ entityName: 'Milano Centro' } as AgencyModel),
    'Agenzia MILANO CENTRO',
    'milano_centro',
  ],
  ['that failed to load', getAgencyForInsuranceError(), 'Agenzia', ''],
  ['of a customer who failed to load', getUserByUserCodeErrorAction(), 'Agenzia', ''],
])('an agency %s can be opened', async (_, news, name, event) => {
  const { screens, hear } = await open();
  expect(has('Agenzia')).toBe(false);
  hear(news);
  press(name);
  expect(logEvent).toHaveBeenLastCalledWith('menu', { label: `menu/la_tua_agenzia/${event}` });
  expect(screens).toEqual([{ name: 'YourAgency', params: {} }]);
});

test('a service is sent to the analytics only if the customer has it', async () => {
  const services = new ServicesModel([{ Codice: CodiceServizio.carroAttrezzi, Abilitato: false }]);
  const { screens, hear } = await open([policies({ ...business, type: InsuranceTypes.auto })]);
  expect(has('Sinistri')).toBe(false);
  hear(getServicesSuccess(services));
  jest.mocked(logEvent).mockClear();
  ['Richiedi carroattrezzi', 'Sinistri'].forEach(press);
  expect(screens.map(({ name }) => name)).toEqual(['UnavailableService', 'AccidentsArchive']);
  expect(jest.mocked(logEvent).mock.calls).toEqual([['help', { servizio: 'sinistri', azione: 'click_box' }]]);
});
