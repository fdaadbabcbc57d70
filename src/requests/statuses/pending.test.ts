import { combineReducers } from 'redux';
import { ApiPaths } from '@/core/backend/apiPaths';
import { mockEndpoints, type MockResponse } from '@/core/backend/testing';
import { clock } from '@/core/clock';
import { mockReducer } from '@/core/demo/reducer';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { RequestType } from '@/core/kinds/requestTypes';
import { idle } from '@/core/loadState';
import type { RootState } from '@/core/state';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { mockDevice } from '@/platform/testing';
import { getSyncRequestsStatusLoadingAction, sendRequestSuccess } from '../actions';
import { requestReducer } from '../reducer';
import { requestsInitialState } from '../state';
import type { LeadRecord } from './leads';
import { LocalRequestStatusModel } from './requestStatus';
import { getGenericRequestsStatus, getInsuranceRequestsStatus } from './selectors';
import { actionWatcher } from './watcher';

const DAY = 24 * 3600_000;
const now = Date.UTC(2026, 0, 20, 12);

beforeEach(() => {
  jest.useFakeTimers();
  mockDevice({});
});
afterEach(() => jest.restoreAllMocks());

const at = (time: number) => jest.spyOn(clock, 'now').mockReturnValue(time);

type Sent = [type: RequestType, policy?: string, daysAgo?: number];

/** Loads the pending requests once for each reply. */
const synchronize = async (sent: Sent[], ...replies: MockResponse[]) => {
  let reply = replies[0];
  mockEndpoints({ [ApiPaths.homeInsurance]: () => reply });
  const reducer = combineReducers({
    request: requestReducer,
    mock: mockReducer,
    auth: () => ({ token: 'T' }),
  });
  const app = runWorkers(reducer, actionWatcher);
  sent.forEach(([type, policy, daysAgo = 0]) => {
    at(now - daysAgo * DAY);
    app.dispatch(sendRequestSuccess(new LocalRequestStatusModel(type, '120', policy)));
  });
  at(now);
  for (reply of replies) {
    app.dispatch(getSyncRequestsStatusLoadingAction());
    await advanceTimers();
  }
  return app.getState().request;
};

const lead = (Azione: string, NumeroPolizza?: string, Guid = 'G'): LeadRecord => ({
  CodiceAgenzia: '120',
  Azione,
  NumeroPolizza,
  Guid,
});

const report = (...LeadList: LeadRecord[]): MockResponse => ({ data: { Success: true, LeadList } });

test.each<[string, Sent, LeadRecord[], isKept: boolean]>([
  ['a request is removed once the backend lists it', ['other_request', 'P'], [lead('49', 'P')], false],
  [
    'a request stays if the backend lists one for another policy',
    ['other_request', 'P'],
    [lead('49', 'Q')],
    true,
  ],
  [
    'a request stays if the backend lists one of another type',
    ['request_redemption', 'P'],
    [lead('55', 'P')],
    true,
  ],
  [
    'a change of personal data is removed, whatever the policy',
    ['edit_personal_data', 'P'],
    [lead('51', 'Q')],
    false,
  ],
  [
    'the closing of a claim stays, even if the backend lists it',
    ['closeout_accident', 'P'],
    [lead('50', 'P')],
    true,
  ],
  ['the deletion of an account stays for nine days', ['delete_account', undefined, 9], [], true],
  ['the deletion of an account is removed after eleven days', ['delete_account', undefined, 11], [], false],
])('%s', async (about, sent, leads, isKept) => {
  const { localRequestsStatus } = await synchronize([sent], report(...leads));
  expect(localRequestsStatus).toHaveLength(isKept ? 1 : 0);
});

test('reports are read once each, and only those about requests', async () => {
  const leads = [lead('49', 'P'), lead('49', 'P', 'H'), lead('54'), lead('99'), lead('0'), lead('51')];
  const { syncRequestsStatus } = await synchronize([], report(...leads));
  expect(syncRequestsStatus).toMatchObject([
    { code: REQUEST_CODE.otherRequest, agencyCode: '120', insuranceNumber: 'P', guid: 'G' },
    { code: REQUEST_CODE.otherRequest },
    { code: REQUEST_CODE.editPersonalData },
  ]);
});

test.each<[string, MockResponse, kept: number]>([
  ['a response without a list removes old requests', { data: { Success: true } }, 0],
  ['a rejection removes old requests', { data: { Success: false } }, 0],
  ['an invalid list keeps old requests', { data: { Success: true, LeadList: {} } }, 1],
  ['an error keeps old requests', { status: 500 }, 1],
])('%s', async (response, reply, kept) => {
  const { localRequestsStatus } = await synchronize([['other_request', 'P', 11]], reply);
  expect(localRequestsStatus).toHaveLength(kept);
});

test('a rejection keeps all requests that are still pending', async () => {
  const state = await synchronize([['other_request', 'P', 9]], report(lead('49', 'Q')), {
    data: { Success: false, LeadList: [] },
  });
  expect(state).toMatchObject({
    localRequestsStatus: [{ insuranceNumber: 'P' }],
    syncRequestsStatus: [{ insuranceNumber: 'Q' }],
  });
});

const createState = (types: Sent[], data?: object) =>
  ({
    request: {
      ...requestsInitialState,
      localRequestsStatus: types.map(([type, policy]) => new LocalRequestStatusModel(type, '120', policy)),
    },
    insurances: { insurance: { detail: { ...idle, data }, agency: idle, accidents: idle }, buttons: idle },
  }) as unknown as RootState;

const listPending = (record: Record<REQUEST_CODE, boolean>) =>
  Object.entries(record).flatMap(([code, isPending]) => (isPending ? REQUEST_CODE[Number(code)] : []));

test('a pending request blocks its kind only, for the open policy only', () => {
  const home = { key: 'K', number: 'P', isActive: true, labelWebType: 'PER_LA_CASA' };
  const sent: Sent[] = [['other_request', 'P'], ['request_redemption', 'P'], ['edit_personal_data']];
  expect(listPending(getInsuranceRequestsStatus(createState(sent, home)))).toEqual(['otherRequest']);
  expect(listPending(getInsuranceRequestsStatus(createState(sent, { ...home, number: 'Q' })))).toEqual([]);
  expect(listPending(getInsuranceRequestsStatus(createState(sent)))).toEqual([]);
  expect(listPending(getGenericRequestsStatus(createState(sent)))).toEqual(['editPersonalData']);
});
