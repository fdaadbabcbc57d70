import { combineReducers, type Reducer } from 'redux';
import { fork, put } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchGen } from '@/core/backend/fetchGen';
import { DO_LOGOUT_SUCCESS, doLogout } from '@/core/session';
import { runWorkers } from '@/core/workers/testing';
import { getMockDataSuccessAction } from './actions';
import { RESET_MOCK_DATA } from './actionTypes';
import { mockReducer } from './reducer';

const mockData = {
  [ApiPaths.getNotifications]: ['notice'],
  [ApiPaths.getInsuranceDetail]: { 'K/1': 'first', 'K/2': 'second' },
  [ApiPaths.getDocumentsByInsurance]: { 'K/1': 'documents' },
  [ApiPaths.getIorpDocuments]: { EMPLOYEE: 'of employees', DEFAULT: 'of all' },
  [ApiPaths.getCampaignsUser]: { campagne: 'campaigns', iniziative: 'initiatives' },
};

const ask = async (apiParams: ApiParams, token?: string) => {
  const auth: Reducer<{ token?: string }> = (state = { token }, { type }) =>
    type === DO_LOGOUT_SUCCESS ? {} : state;
  const app = runWorkers(combineReducers({ auth, mock: mockReducer }), function* () {
    yield* put(getMockDataSuccessAction({ mockData }));
    yield* put({ type: 'RECEIVED', payload: yield* fetchGen(apiParams) });
  });
  await jest.advanceTimersByTimeAsync(1000);
  return app;
};

const alerts = () => [...document.querySelectorAll('dialog p')].map(({ textContent }) => textContent);

beforeEach(() => jest.useFakeTimers());
afterEach(() => document.body.replaceChildren());

test.each<[ApiParams, string | string[]]>([
  [{ apiPath: ApiPaths.getNotifications }, ['notice']],
  [{ apiPath: ApiPaths.getInsuranceDetail, params: { ChiavePolizza: 'K/2' } }, 'second'],
  [{ apiPath: ApiPaths.getDocumentsByInsurance, params: { ChiavePolizza: 'K%2F1' } }, 'documents'],
  [{ apiPath: ApiPaths.getIorpDocuments, params: { CodiceContrattoPIP: '259' } }, 'of employees'],
  [{ apiPath: ApiPaths.getIorpDocuments, params: { CodiceContrattoPIP: '905' } }, 'of all'],
  [{ apiPath: `${ApiPaths.getCampaignsUser}/77/campagne` }, 'campaigns'],
  [{ apiPath: `${ApiPaths.getUserBehaviours}/77/iniziative` }, 'initiatives'],
])('%j gets its own recorded response', async (apiParams, payload) => {
  const { actions } = await ask(apiParams);
  expect(actions.at(-1)).toEqual({ type: 'RECEIVED', payload });
});

const unavailable = 'Servizio non disponibile si prega di riprovare più tardi';

test.each<[ApiParams, string | undefined, string]>([
  [{ apiPath: ApiPaths.getServices }, ' ', DO_LOGOUT_SUCCESS],
  [{ apiPath: ApiPaths.getInsuranceDetail, params: { ChiavePolizza: 'K/3' } }, ' ', DO_LOGOUT_SUCCESS],
  [{ apiPath: ApiPaths.getClientUserWeb }, undefined, RESET_MOCK_DATA],
])('%j has no recorded response: the demo ends with an alert', async (apiParams, token, ending) => {
  const { types } = await ask(apiParams, token);
  expect(types().slice(1)).toEqual([ending, 'RECEIVED']);
  expect(alerts()).toEqual([unavailable]);
});

test("a logout cancels loads of the demo, so that their data doesn't reach the next customer", async () => {
  const { types } = runWorkers(combineReducers({ auth: () => ({}), mock: mockReducer }), function* () {
    yield* put(getMockDataSuccessAction({ mockData }));
    yield* fork(function* () {
      yield* put({ type: 'RECEIVED', payload: yield* fetchGen({ apiPath: ApiPaths.getNotifications }) });
    });
    yield* put(doLogout());
  });
  await jest.advanceTimersByTimeAsync(1000);
  expect(types().at(-1)).toBe(DO_LOGOUT_SUCCESS);
});
