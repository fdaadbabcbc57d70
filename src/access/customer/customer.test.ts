import type { MockResponse, MockResponses } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { DO_LOGOUT_SUCCESS, doLogout } from '@/core/session';
import { advanceTimers } from '@/core/workers/testing';
import * as analytics from '@/platform/thirdParty/analytics';
import { survey } from '@/platform/thirdParty/survey';
import { getAgencyDetailByCodeSuccessAction } from '../actions/agency';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { UserModel } from '../models/user';
import { runAccess } from '../testing';
import { doAnalyticsOnLogin } from './doAnalyticsOnLogin';
import { customerResponses, loadCustomer, expectInOrder, customerRecord, startCustomerLoad } from './testing';

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  jest.restoreAllMocks();
  localStorage.clear();
});

const firstLoads = [
  'SET_WELLNESS_IS_AVAILABLE',
  'GET_SYNC_REQUESTS_STATUS_LOADING',
  'GET_KNMNV_USER_LOADING',
  'GET_COOKIES_LOADING',
  'GET_AGENCY_BY_CODE_LOADING',
  'GET_WORK_CONDITIONS_LOADING',
  'GET_NOTIFICATIONS_LOADING',
  'GET_SERVICES_LOADING',
  'GET_INSURANCES_LOADING',
  'GET_INSURANCES_ARCHIVE_LOADING',
  'GET_INSURANCE_TO_PURCHASE_LOADING',
  'GET_ACCIDENTS_BY_USER_LOADING',
  'REGISTER_DEVICE_FLOW',
];

test('after a login the customer record loads first, then everything else in order', async () => {
  const { types } = await loadCustomer();
  expectInOrder(
    types(),
    'GET_USER_BY_CODE_USER_LOADING',
    'GET_USER_CODE_BY_EMAIL_LOADING',
    'GET_USER_CODE_BY_EMAIL_SUCCESS',
    'POST_UPDATE_LAST_ACCESS_LOADING',
    'GET_USER_BY_CODE_USER_LOADING',
    'GET_USER_BY_CODE_USER_SUCCESS',
    ...firstLoads,
  );
  expectInOrder(
    types(),
    'GET_KNMNV_USER_SUCCESS',
    'GET_BEHAVIOURS_SUCCESS',
    'GET_CAMPAIGNS_USER_LOADING',
    'GET_ADS_STATUS_LOADING',
    'SET_JAKALA_STATUS_VALUE',
    'GET_JAKALA_SSO_INFO_LOADING',
    'GET_REFUNDS_USER_LOADING',
    'GET_CAMPAIGNS_USER_SUCCESS',
    'GET_REFUNDS_USER_SUCCESS',
  );
  expectInOrder(types(), 'REGISTER_DEVICE_SUCCESS', 'GET_NOTIFICATIONS_CONFIGS_LOADING');
});

test('each request adds its data to the same customer', async () => {
  const { auth } = await loadCustomer();
  const { user, agency: own } = auth();
  expect(UserModel.findKMNVOf(user!)).toBe('key');
  expect(user).toMatchObject({
    name: 'Anna',
    ccu: 'ccu',
    hasLoyalty: true,
    isRefundPresent: true,
    refunds: { commonRefunds: [{ offerTitle: 'RI25' }], specialRefunds: [{ offerTitle: 'SPECIAL' }] },
    totalRefund: { commonRefunds: '12,00', specialRefunds: '7,00', total: '19,00' },
  });
  expect(own).toMatchObject({
    agents: ['Roberto Riva'],
    addressLabel: 'Via Verdi, 20100, Milano(MI)',
    openingHours: '9-18',
  });
  expect(auth()).toMatchObject({ load: false, loadAgency: false, error: false });
});

test('surveys and analytics delay no request', async () => {
  jest.spyOn(survey, 'start').mockReturnValue(new Promise(() => {}));
  const { types } = startCustomerLoad({ EncryptAES: () => new Promise<MockResponse>(() => {}) });
  await jest.advanceTimersByTimeAsync(1000);
  expect(types()).toEqual(expect.arrayContaining(firstLoads));
});

const nobody = {
  userStatus: '',
  userID: '',
  environment: '',
  dateOfBirth: '',
  userTarget: '',
  gender: '',
};

test.each<[string, object, MockResponse, object]>([
  ['has no birth date', { Datanascita: null }, {}, { userID: 'encrypted', dateOfBirth: '' }],
  ['has no login name', { CodiceUtenteLogin: null }, {}, nobody],
  ['has a login name that fails to be encrypted', {}, { status: 500 }, nobody],
])(
  'analytics removes the data of the previous customer if the next one %s',
  async (_, fields, encryption, expected) => {
    const describe = jest.spyOn(analytics, 'setUserProperties').mockReturnValue();
    await loadCustomer({
      GetClienteByCodiceCliente: { data: { ...customerRecord, ...fields } },
      EncryptAES: { ...customerResponses.EncryptAES, ...encryption },
    });
    expect(describe).toHaveBeenLastCalledWith(expect.objectContaining(expected));
  },
);

test('analytics keeps no data of the previous customer for one without a target', async () => {
  const describe = jest.spyOn(analytics, 'setUserProperties').mockReturnValue();
  const user = new UserModel({ CodiceUtenteLogin: 'anna@example.it' }).with({ target: undefined });
  runAccess(customerResponses, {}, () => doAnalyticsOnLogin(user));
  await advanceTimers();
  expect(describe).toHaveBeenLastCalledWith(nobody);
});

test('reloading the record reloads only the data that depends on it', async () => {
  const { dispatch, actions, types } = await loadCustomer();
  actions.length = 0;
  dispatch(getUserByUserCodeLoadingAction());
  await advanceTimers();
  expect(types().filter((type) => firstLoads.includes(type))).toEqual(firstLoads.slice(0, 4));
});

test('reloading the record keeps the data of other requests', async () => {
  let name = 'Anna';
  const { dispatch, auth } = await loadCustomer({
    GetClienteByCodiceCliente: () => ({ data: { ...customerRecord, Nome: name, CodiceCliente: undefined } }),
    GetClienteAnagraficaConChiaviAnagrafica: () =>
      name === 'Anna' ? customerResponses.GetClienteAnagraficaConChiaviAnagrafica : { data: {} },
  });
  name = 'Carla';
  dispatch(getUserByUserCodeLoadingAction());
  await advanceTimers();
  expect(auth().user).toMatchObject({
    name: 'Carla',
    clientCode: '77',
    ccu: 'ccu',
    hasLoyalty: true,
    totalRefund: { total: '19,00' },
  });
  expect(UserModel.findKMNVOf(auth().user!)).toBe('key');
});

test("after a change of agency, the new one is loaded, and the old one isn't shown meanwhile", async () => {
  let CodiceAgenzia = '120';
  const agencies: MockResponse[] = [customerResponses.GetAgenziaByCodiceCRM, { data: {} }];
  const { dispatch, auth } = await loadCustomer({
    GetClienteByCodiceCliente: () => ({ data: { ...customerRecord, CodiceAgenzia } }),
    GetAgenziaByCodiceCRM: (params) => agencies.shift() ?? { data: params },
    GetReteVenditaPerCodice: (params) => ({
      data: { Success: true, Agenzia: { OrariApertura: `of ${String(params.CodiceAgenzia)}` } },
    }),
  });
  expect(auth().agency).toMatchObject({ agencyCode: '120', openingHours: 'of 120' });
  CodiceAgenzia = '130';
  dispatch(getUserByUserCodeLoadingAction());
  await advanceTimers();
  expect(auth()).toMatchObject({ agency: undefined, loadAgency: false });

  dispatch(auth().loads.agency!.action);
  await advanceTimers();
  expect(auth().agency).toMatchObject({ agencyCode: '130', openingHours: 'of 130' });
});

test('a failed request for the client code shows the error, and the retry repeats it', async () => {
  let reply: MockResponse = { status: 500 };
  const { dispatch, auth, sent } = await loadCustomer({ GetCodiceClienteByCodiceUtenteLogin: () => reply });
  expect(auth()).toMatchObject({ load: false, error: true });

  reply = { data: ['77', '78'] };
  dispatch(getUserByUserCodeLoadingAction());
  await advanceTimers();
  expect(JSON.parse(sent[3].data).Email).toBe('anna%40example.it');
  expect(auth()).toMatchObject({ load: false, error: false, clientCode: '77,78', user: { name: 'Anna' } });
});

const keys = customerResponses.GetClienteAnagraficaConChiaviAnagrafica.data;

test.each([
  ['GetCodiceClienteByCodiceUtenteLogin', '77'],
  ['GetCodiceClienteByCodiceUtenteLogin', 77],
  ['GetClienteAnagraficaConChiaviAnagrafica', { ...keys, Success: false }],
  ['auth/session', '<!doctype html><title>Sessione</title>'],
])('a response of %s that has all that is needed counts: %j', async (path, data) => {
  const { auth } = await loadCustomer({ [path]: { data } });
  expect(auth()).toMatchObject({ clientCode: '77', cookies: {}, user: { knmnv: [{}, { knmnv: 'key' }] } });
});

test('a customer without contract keys gets their vouchers, although the backend reports no success', async () => {
  const { auth } = await loadCustomer({
    GetClienteAnagraficaConChiaviAnagrafica: { data: { Success: false, CCU: 'ccu', DatiKmnv: [] } },
  });
  expect(auth().user).toMatchObject({ knmnv: [], totalRefund: { total: '19,00' } });
});

test.each([
  ['GetCodiceClienteByCodiceUtenteLogin', ''],
  ['GetCodiceClienteByCodiceUtenteLogin', 'Servizio non disponibile'],
  ['GetCodiceClienteByCodiceUtenteLogin', { Success: false }],
  ['GetClienteByCodiceCliente', ''],
  ['GetClienteByCodiceCliente', { Success: false, DescrizioneErrore: 'Cliente non trovato' }],
])('an invalid response of %s fails the load of the customer: %j', async (path, data) => {
  const { screens } = mockNavigator();
  const { auth } = await loadCustomer({ [path]: { data } });
  expect(auth()).toMatchObject({ load: false, error: true });
  expect(auth().user).toBeUndefined();
  expect(screens).toEqual([]);
});

test('an account without a customer opens the sign-up', async () => {
  const { screens } = mockNavigator();
  await loadCustomer({ GetCodiceClienteByCodiceUtenteLogin: { data: [] } });
  expect(screens).toMatchObject([{ name: 'LogoutModal' }]);
});

test.each<[string, MockResponses, object]>([
  ['the agency', { GetAgenziaByCodiceCRM: { data: {} } }, { loadAgency: false }],
  [
    'its opening hours',
    { GetReteVenditaPerCodice: () => new Promise(() => {}) },
    { loadAgency: false, agency: { agencyCode: '120' } },
  ],
])('a missing response for %s ends the loading state', async (_, responses, expected) => {
  expect((await loadCustomer(responses)).auth()).toMatchObject(expected);
});

test('a failed request for the cookies of other sites keeps the customer signed in', async () => {
  const { auth, types } = await loadCustomer({
    'auth/session': { status: 401 },
    '/token': { data: { id_token: 'new' } },
  });
  expect(types()).not.toContain(DO_LOGOUT_SUCCESS);
  expect(auth()).toMatchObject({ loads: { cookies: { hasFailedBefore: true } }, user: { name: 'Anna' } });
});

test('a logout cancels every request, also the pending ones', async () => {
  const { dispatch, auth, actions, types } = await loadCustomer({
    GetReteVenditaPerCodice: () => new Promise(() => {}),
  });
  actions.length = 0;
  dispatch(doLogout());
  dispatch(getAgencyDetailByCodeSuccessAction('9-18'));
  await advanceTimers();
  expect(types()).toEqual([
    'DO_LOGOUT_SUCCESS',
    'GET_AGENCY_DETAIL_BY_CODE_SUCCESS',
    'GET_LOGIN_URL_LOADING',
    'GET_LOGIN_URL_ERROR',
  ]);
  expect(auth().agency).toBeUndefined();
});
