/*
 * Tests how campaigns, refunds and professions load after the customer's record, with fake timers
 * and mocked responses. `loadCustomer` takes replacements for single responses and, as a second
 * argument, the remote lists. The tests then check the resulting state or the actions dispatched,
 * mostly for loads that overlap or fail.
 */
import { type MockResponse, respondAfter } from '@/core/backend/testing';
import { getActiveValues } from '@/core/configuration/activeValues';
import { advanceTimers } from '@/core/workers/testing';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { getRefundsUserLoadingAction } from '../actions/campaigns';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { customerResponses, loadCustomer, expectInOrder, customerRecord } from './testing';

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  jest.restoreAllMocks();
  localStorage.clear();
});

test('campaigns and their remote lists load in parallel', async () => {
  // The campaigns never answer, so the remote fetch can be seen only if it doesn't wait for them.
  await loadCustomer({ campagne: () => new Promise<MockResponse>(() => {}) });
  expect(remoteConfiguration.fetch).toHaveBeenCalled();
});

test('remote values that are new after the login reach all screens', async () => {
  await loadCustomer({}, { loyalty: ['NEW'] });
  expect(getActiveValues().campagne).toBe('{"loyalty":["NEW"]}');
});

test('a change of the record during the load causes no error', async () => {
  const { dispatch, auth, types } = await loadCustomer({
    // The delays differ, so the initiatives can be in while the campaigns are still on their way.
    campagne: () => respondAfter(3000, customerResponses.campagne),
    iniziative: () => respondAfter(1000, customerResponses.iniziative),
  });
  dispatch(getUserByUserCodeLoadingAction());
  await jest.advanceTimersByTimeAsync(3500);
  // Loads the record once more, after 3.5 s, while results of the previous load may still be in
  // use.
  dispatch(getUserByUserCodeLoadingAction());
  await advanceTimers();
  expect(types()).not.toContain('GET_CAMPAIGNS_USER_ERROR');
  expect(auth().user?.hasLoyalty).toBe(true);
});

test('vouchers spent while they load are removed', async () => {
  let { data } = customerResponses.GetRewardRistorni;
  const { dispatch, auth } = await loadCustomer({
    // The handler reads `data` when it is called, so a request made after the reassignment below
    // gets the empty list.
    GetRewardRistorni: () => respondAfter(1000, { data }),
  });
  dispatch(getRefundsUserLoadingAction(auth().user!));
  // Half of the 1000 ms delay: the first response is still pending when the vouchers change and
  // the second load is dispatched.
  await jest.advanceTimersByTimeAsync(500);
  data = { Success: true, Ristorni: [] };
  dispatch(getRefundsUserLoadingAction(auth().user!));
  await advanceTimers();
  // The later, empty list has to win, and the total must follow it down to `0,00`. The loading
  // flag must be off although two loads overlapped.
  expect(auth().user).toMatchObject({ refunds: { commonRefunds: [] }, totalRefund: { total: '0,00' } });
  expect(auth().loadRefunds).toBe(false);
});

test('without loyalty the tours start at once, and a company gets its own professions', async () => {
  // Only the description of the customer type differs from the usual record, so the choice of
  // professions depends on it alone.
  const company = { data: { ...customerRecord, DescTipoCliente: 'Persona giuridica' } };
  const { types } = await loadCustomer({ GetClienteByCodiceCliente: company }, {});
  expectInOrder(
    types(),
    'SET_JAKALA_STATUS_VALUE',
    'TOOLTIPS_UPDATE_FLOW_CONDITIONAL',
    'TOOLTIPS_UPDATE_FLOW_STATUS',
  );
  expect(types()).toContain('GET_BUSINESS_WORK_CONDITIONS_LOADING');
  expect(types()).not.toEqual(
    expect.arrayContaining(['GET_WORK_CONDITIONS_LOADING', 'GET_ADS_STATUS_LOADING']),
  );
});

// The cases are a missing record, a record with an empty `DatiKmnv`, and a list that contains
// null. The other responses stay valid, and both loading flags must end as false, whichever
// response was replaced.
test.each([
  ['GetClienteAnagraficaConChiaviAnagrafica', null],
  ['GetClienteAnagraficaConChiaviAnagrafica', { CCU: 'ccu', DatiKmnv: {} }],
  ['GetRewardRistorni', { Success: true, Ristorni: [null] }],
])('an invalid response of %s ends the loading state of Home: %j', async (path, data) => {
  const { auth } = await loadCustomer({ [path]: { data } });
  expect(auth()).toMatchObject({ loadRefunds: false, campaigns: { loading: false } });
});
