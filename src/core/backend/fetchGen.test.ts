import type { InternalAxiosRequestConfig } from 'axios';
import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import { call, fork, put } from 'typed-redux-saga';
import { mockReducer } from '@/core/demo/reducer';
import {
  DO_LOGOUT_SUCCESS,
  POST_REFRESH_TOKEN_ERROR,
  POST_REFRESH_TOKEN_LOADING,
  POST_REFRESH_TOKEN_SUCCESS,
  doLogout,
  postRefreshTokenError,
} from '@/core/session';
import { onLeading } from '@/core/workers/takeActions';
import { runWorkers } from '@/core/workers/testing';
import type { ApiParams } from './apiParams';
import { ApiPaths } from './apiPaths';
import { fetchGen } from './fetchGen';
import { mayHaveArrived } from './httpClient';
import { mockBackend, type MockResponse } from './testing';

const signedIn = {
  token: 'Bearer id-1',
  tokenType: 'Bearer',
  accessToken: 'access-1',
  clientCode: '77',
};

const auth: Reducer<Partial<typeof signedIn>> = (state = signedIn, { type, payload }: UnknownAction) => {
  if (type === DO_LOGOUT_SUCCESS) return {};
  return type === POST_REFRESH_TOKEN_SUCCESS ? { ...state, ...(payload as object) } : state;
};

jest.mock('@/platform/network/singleAttempt', () =>
  jest.requireActual('@/platform/network/singleAttempt.android'),
);

type Arguments = Parameters<typeof fetchGen>;

const LOAD = { type: 'LOAD' };

/** A feature's load: it ignores further actions while it runs, and calls `fetchGen` two generators deep. */
const runLoad = (...args: Arguments) => {
  const errors: unknown[] = [];
  const step = function* () {
    return yield* fetchGen(...args);
  };
  const load = function* () {
    try {
      yield* put({ type: 'RECEIVED', payload: yield* call(step) });
    } catch (error) {
      errors.push(error);
      yield* put({ type: 'FAILED' });
    }
  };
  const app = runWorkers(combineReducers({ auth, mock: mockReducer }), function* () {
    yield onLeading(LOAD.type, load);
  });
  app.dispatch(LOAD);
  return { ...app, errors };
};

const refreshed = { type: POST_REFRESH_TOKEN_SUCCESS, payload: { token: 'Bearer id-2' } };
const path: ApiParams = { apiPath: ApiPaths.getInsurancesList };
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const alertText = () => document.querySelector('dialog')?.textContent;

beforeEach(() => jest.useFakeTimers());
afterEach(() => document.body.replaceChildren());

const maps = { apiPath: ApiPaths.getServicesAddressLookup, baseUrl: 'https://maps.example' };
const ownKey = { Authorization: 'Bearer own' };
const key = 'local-development-gateway-key';

test.each<[string, Arguments, { Authorization?: string; key?: string; client?: string }]>([
  ['a signed-in call', [path], { Authorization: 'Bearer id-1', client: '77' }],
  [
    'a call with the access token',
    [{ ...path, requestClientCode: false }, { useAccessToken: true }],
    { Authorization: 'Bearer access-1' },
  ],
  ['a call without a session', [path, { auth: false }], { key }],
  [
    'a call with the customer code and its own token',
    [{ ...path, requestClientCode: true, headers: ownKey }, { auth: false }],
    { ...ownKey, key, client: '77' },
  ],
  ['a call to the maps service', [maps, { auth: false }], {}],
])('%s sends the right credentials', async (_, args, expected) => {
  const sent = mockBackend(() => ({ data: 'ok' }));
  runLoad(...args);
  await seconds(0);

  const [{ headers, params }] = sent;
  expect({
    Authorization: headers.get('Authorization') ?? undefined,
    key: headers.get('x-Gateway-APIKey') ?? undefined,
    client: params.CodiceCliente,
  }).toEqual({ Authorization: undefined, key: undefined, client: undefined, ...expected });
});

const isSingle = ({ headers }: InternalAxiosRequestConfig) => headers.has('X-Single-Attempt');

test('a failing call is sent three times, a second apart, then the worker gets the error', async () => {
  const sent = mockBackend(() => ({ status: 500 }));
  const { types, errors } = runLoad(path);

  await seconds(1.9);
  expect(sent).toHaveLength(2);
  await seconds(5);

  expect(sent.map(isSingle)).toEqual([false, false, false]);
  expect(errors).toMatchObject([{ response: { status: 500 } }]);
  expect(types()).toEqual(['LOAD', 'FAILED']);
  expect(alertText()).toBeUndefined();
});

test('a maintenance page with status 200 counts as an error', async () => {
  const sent = mockBackend(() => ({ data: '<!DOCTYPE html><title>Manutenzione</title>' }));
  const { types } = runLoad(path);
  await seconds(5);
  expect(sent).toHaveLength(3);
  expect(types()).toEqual(['LOAD', 'FAILED']);
});

test.each<[string, Arguments]>([
  ['limited to one attempt', [path, { retries: 1 }]],
  ['that creates something', [{ apiPath: ApiPaths.postRequest, method: 'post' }]],
])('a call %s is repeated neither by the app nor by Android', async (_, args) => {
  const sent = mockBackend(() => ({ status: 500 }));
  runLoad(...args);
  await seconds(5);
  expect(sent.map(isSingle)).toEqual([true]);
});

test.each([
  ['a call', {}],
  ['a call that creates something, since a rejected one did nothing', { apiPath: ApiPaths.postRequest }],
])('an expired session is refreshed once, and %s is sent again with the new token', async (_, call) => {
  const sent = mockBackend(({ headers }) =>
    headers.get('Authorization') === 'Bearer id-2' ? { data: [1] } : { status: 401 },
  );
  const { actions, dispatch } = runLoad({ ...path, ...call });
  await seconds(0);
  dispatch(refreshed);
  await seconds(0);

  expect(sent).toHaveLength(2);
  expect(actions).toEqual([
    LOAD,
    { type: POST_REFRESH_TOKEN_LOADING },
    refreshed,
    { type: 'RECEIVED', payload: [1] },
  ]);
});

test.each([
  ['the refresh fails', { type: POST_REFRESH_TOKEN_ERROR }, undefined],
  ['the new token is rejected too', refreshed, 'TOKENEXPIRED'],
])('the session ends with an alert when %s', async (_, outcome, payload) => {
  mockBackend(() => ({ status: 401 }));
  const { actions, dispatch } = runLoad(path);
  await seconds(0);
  dispatch(outcome);
  await seconds(0);

  expect(actions.slice(3)).toEqual([doLogout(), { type: 'RECEIVED', payload }]);
  expect(alertText()).toContain('La sessione è scaduta, si prega di rieffettuare il login.');

  dispatch(LOAD);
  await seconds(0);
  dispatch({ type: POST_REFRESH_TOKEN_ERROR });
  await seconds(0);
  expect(document.querySelectorAll('dialog')).toHaveLength(1);
});

test('a network error during the token refresh fails the call, but keeps the session', async () => {
  mockBackend(() => ({ status: 401 }));
  const { types, errors, dispatch } = runLoad(path);
  await seconds(0);
  dispatch(postRefreshTokenError(true));
  await seconds(5);
  expect(types().slice(3)).toEqual(['FAILED']);
  expect(errors.map(mayHaveArrived)).toEqual([false]);
  expect(alertText()).toBeUndefined();
});

test('parallel calls with an expired token end the session once', async () => {
  mockBackend(() => ({ status: 401 }));
  const { types, dispatch } = runWorkers(combineReducers({ auth, mock: mockReducer }), function* () {
    yield* fork(fetchGen, path);
    yield* fork(fetchGen, path);
  });
  await seconds(0);
  dispatch({ type: POST_REFRESH_TOKEN_ERROR });
  await seconds(0);

  expect(types().filter((type) => type === DO_LOGOUT_SUCCESS)).toHaveLength(1);
  expect(document.querySelectorAll('dialog')).toHaveLength(1);
});

test.each<[string, ApiParams]>([
  ['a request for tokens', { apiPath: '', baseUrl: 'https://id.example/v1.0/token', method: 'post' }],
  ['a call to the maps service', maps],
])('%s that is rejected starts no token refresh, and the error contains the response', async (_, refused) => {
  const refusal = { error_description: 'CSIAQ0264E' };
  const sent = mockBackend(() => ({ status: 401, data: refusal }));
  const { types, errors } = runLoad(refused, { auth: false });
  await seconds(5);

  expect(sent).toHaveLength(1);
  expect(types()).toEqual(['LOAD', 'FAILED']);
  expect(errors).toMatchObject([{ response: { data: refusal } }]);
});

const closeDetail = { type: 'CLOSE_DETAIL', payload: 'A' };
const closeOther = { type: 'CLOSE_DETAIL', payload: 'B' };

test.each<[string, MockResponse | Promise<MockResponse>, UnknownAction, string[]]>([
  ['during a call', new Promise(() => {}), closeDetail, []],
  ['before a retry', { status: 500 }, closeDetail, []],
  ['while the token is refreshed', { status: 401 }, closeDetail, [POST_REFRESH_TOKEN_LOADING]],
  ['by a logout during a call', new Promise(() => {}), doLogout(), []],
  ['by a logout during the refresh', { status: 401 }, doLogout(), [POST_REFRESH_TOKEN_LOADING]],
])('a worker interrupted %s stops, and handles the next action', async (_, reply, interrupt, put) => {
  const sent = mockBackend(() => reply);
  const { types, dispatch } = runLoad(path, { interruptAction: (action) => action === closeDetail });
  await seconds(0);
  dispatch(closeOther);
  dispatch(interrupt);
  await seconds(5);

  expect(types()).toEqual([LOAD.type, ...put, closeOther.type, interrupt.type]);
  expect(sent).toHaveLength(1);

  mockBackend(() => ({ data: 'new' }));
  dispatch(LOAD);
  await seconds(0);
  expect(types().at(-1)).toBe('RECEIVED');
});

test('a logout aborts the pending request', async () => {
  const sent = mockBackend(() => new Promise(() => {}));
  const { dispatch } = runLoad(path);
  await seconds(0);
  dispatch(doLogout());
  expect(sent[0].cancelToken?.reason).toMatchObject({ message: 'Call aborted by the user' });
});
