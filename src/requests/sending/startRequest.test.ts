import { combineReducers } from 'redux';
import { getUserByUserCodeErrorAction } from '@/access/actions/customer';
import { UserModel } from '@/access/models/user';
import { authInitialState, type AuthState } from '@/access/state';
import { getPayload, type MockResponses, mockEndpoints } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import { mockNavigator } from '@/core/navigation/testing';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { insurancesReducer } from '@/policies/model/reducer';
import { sendRequest } from '../actions/sending';
import { getSyncRequestsStatusLoadingAction } from '../actions/statuses';
import { requestReducer } from '../reducer';
import type { AgencyRequest } from './agencyRequest';
import { actionWatcher } from '../watcher';

jest.mock('@/platform/thirdParty/analytics');

const company = new UserModel({
  DescTipoCliente: 'Società',
  RagioneSociale: 'Vitali S.r.l.',
  CodiceAgenzia: '120',
});

const start = (responses: MockResponses, known: Partial<AuthState> = { user: company }) => {
  jest.useFakeTimers();
  const sent = mockEndpoints(responses);
  const { screens, shown } = mockNavigator({ top: 'Requests' });
  const auth = { ...authInitialState, ...known };
  const app = runWorkers(
    combineReducers({
      auth: () => auth,
      mock: mockReducer,
      insurances: insurancesReducer,
      request: requestReducer,
    }),
    actionWatcher,
  );
  return { ...app, sent, screens, shown };
};

const accepted = { data: { Success: true } };

const send = async (requests: AgencyRequest[], known?: Partial<AuthState>) => {
  const { sent, screens, shown, ...app } = start({ InvioModuloRichiesta: accepted }, known);
  requests.forEach((request) => app.dispatch(sendRequest(request)));
  await advanceTimers();
  return {
    sent: sent.filter(({ method }) => method === 'post').map(getPayload),
    shown: shown(),
    params: screens.at(-1)?.params,
    pending: app.getState().request.localRequestsStatus,
  };
};

test('two quick presses send one request, to the agency that it names', async () => {
  const request: AgencyRequest = { requestType: 'other_request', message: 'Ciao', CodiceAgenzia: '134' };
  const { sent, shown, pending } = await send([request, request]);
  expect(sent).toEqual([
    expect.objectContaining({
      TipoRichiesta: 'ALTRE_RICHIESTE',
      Messaggio: 'Ciao',
      CodiceAgenzia: '134',
      Email: '',
    }),
  ]);
  expect(shown).toBe('SentRequest');
  expect(pending).toMatchObject([{ agencyCode: '134', code: REQUEST_CODE.otherRequest }]);
});

test.each<[AgencyRequest, number, string, object]>([
  [{ requestType: 'edit_contact_data' }, 1, 'SentRequest', { requestType: 'editContact' }],
  [{ requestType: 'edit_personal_data' }, 0, 'SentRequest', { requestType: 'default' }],
  [
    { requestType: 'other_request', employeeRequestType: 'cancellation' },
    0,
    'SentRequest',
    { requestType: 'default', employeeRequestType: 'cancellation' },
  ],
  [
    { requestType: 'open_accident_other' },
    0,
    'Success',
    { modalProps: { type: 'openAccident', userName: 'Vitali S.r.l.' } },
  ],
])('%j adds %d pending requests and ends on %s', async (request, waiting, screen, expected) => {
  const { shown, params, pending } = await send([request]);
  expect([pending.length, shown]).toEqual([waiting, screen]);
  expect(params).toMatchObject(expected);
});

test('a claim that the backend accepted shows success, even if analytics fail', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(logEvent).mockImplementation(() => {
    throw new Error();
  });
  expect((await send([{ requestType: 'open_accident_other' }])).shown).toBe('Success');
  expect(logEvent).toHaveBeenLastCalledWith('richiesta_apertura_sinistri', {
    Tipo_sinistro: 'sinistro_famiglia',
    ID_sinistro: '',
  });
});

test("if the customer's record fails to load, no request is sent", async () => {
  const { dispatch, sent, shown } = start({}, {});
  dispatch(sendRequest({ requestType: 'other_request' }));
  dispatch(getUserByUserCodeErrorAction());
  await advanceTimers();
  expect([sent, shown()]).toEqual([[], 'Error']);
});

test('a request that the agency has already is not sent again, even if their list was rejected at the login', async () => {
  const LeadList = [{ CodiceAgenzia: '120', NumeroPolizza: 'P', Azione: '49' }];
  const replies = [{ data: { Success: false } }, { data: { Success: true, LeadList } }];
  const { dispatch, sent, shown } = start({ HomeInsurance: () => replies.shift()! });
  dispatch(getSyncRequestsStatusLoadingAction());
  await advanceTimers();
  dispatch(sendRequest({ requestType: 'other_request', insuranceNumber: 'P' }));
  await advanceTimers();
  expect(sent.filter(({ method }) => method === 'post')).toEqual([]);
  expect(shown()).toBe('RequestAlreadyMadeModal');
});

test.each<[AgencyRequest, reported: string | undefined, times: number, screen: string]>([
  [{ requestType: 'other_request', insuranceNumber: 'P' }, '49', 1, 'RequestAlreadyMadeModal'],
  [{ requestType: 'edit_personal_data' }, '51', 1, 'RequestAlreadyMadeModal'],
  [{ requestType: 'other_request', insuranceNumber: 'P' }, undefined, 2, 'SentRequest'],
  [{ requestType: 'open_accident_other', insuranceNumber: 'P' }, '49', 2, 'Success'],
  [{ requestType: 'edit_contact_data' }, '51', 2, 'SentRequest'],
  [
    { requestType: 'request_redemption', insuranceNumber: 'P', employeeRequestType: 'redemption' },
    '53',
    2,
    'SentRequest',
  ],
])(
  '%j, sent again after its response was lost and reported as %s, reaches the agency %d times',
  async (request, Azione, times, screen) => {
    let isOffline = true;
    const LeadList = Azione ? [{ CodiceAgenzia: '120', NumeroPolizza: request.insuranceNumber, Azione }] : [];
    const { dispatch, sent, shown, types } = start({
      InvioModuloRichiesta: () => (isOffline ? { status: 500 } : accepted),
      HomeInsurance: () => (isOffline ? { status: 500 } : { data: { Success: true, LeadList } }),
    });
    dispatch(sendRequest(request));
    await advanceTimers();
    expect(shown()).toBe('Error');
    expect(types()).toContain('GET_SYNC_REQUESTS_STATUS_LOADING');

    isOffline = false;
    dispatch(sendRequest(request));
    await advanceTimers();
    expect(sent.filter(({ method }) => method === 'post')).toHaveLength(times);
    expect(shown()).toBe(screen);
  },
);

test.each([
  [500, { status: 500 }, 1],
  [500, { data: '' }, 1],
  [500, { data: { Success: false } }, 2],
  [400, { status: 500 }, 2],
])(
  'two presses that fail with status %d, while the list of pending requests gives %j, send %d requests',
  async (status, HomeInsurance, times) => {
    const { dispatch, sent, shown } = start({ InvioModuloRichiesta: { status }, HomeInsurance });
    for (let press = 0; press < 2; press += 1) {
      dispatch(sendRequest({ requestType: 'other_request', insuranceNumber: 'P' }));
      await advanceTimers();
      expect(shown()).toBe('Error');
    }
    expect(sent.filter(({ method }) => method === 'post')).toHaveLength(times);
  },
);

test('a request of another kind does not make up for a lost response', async () => {
  const replies = [{ status: 500 }, accepted];
  const { dispatch, sent, shown } = start({
    InvioModuloRichiesta: () => replies.shift() ?? accepted,
    HomeInsurance: { status: 500 },
  });
  for (const requestType of ['other_request', 'edit_contact_data', 'other_request'] as const) {
    dispatch(sendRequest({ requestType, insuranceNumber: 'P' }));
    await advanceTimers();
  }
  expect(shown()).toBe('Error');
  expect(sent.filter(({ method }) => method === 'post')).toHaveLength(2);
});
