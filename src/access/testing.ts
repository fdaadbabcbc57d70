import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import type { Saga } from 'redux-saga';
import { spawn } from 'typed-redux-saga';
import { mockEndpoints, type MockResponses } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { DO_LOGOUT_SUCCESS } from '@/core/session';
import { runWorkers } from '@/core/workers/testing';
import { restartAtLogout } from '@/core/workers/restartAtLogout';
import { authReducer } from './reducer';
import { authInitialState, type AuthState } from './state';
import { actionWatcher, logoutWatcher } from './watcher';

export const TOKEN_URL = 'https://id.example/v1.0/token';

/** Identity token with these claims. */
export const idToken = (claims: object) => `head.${btoa(JSON.stringify(claims))}.sign`;

/** Runs the workers of this feature and those of `others` over a mocked backend. */
export const runAccess = (
  responses: MockResponses,
  state: Partial<AuthState> = {},
  ...others: Parameters<typeof restartAtLogout>
) => {
  const sent = mockEndpoints(responses);
  const start: AuthState = { ...authInitialState, loginUrl: { url: TOKEN_URL }, ...state };
  const auth: Reducer<AuthState> = (before = start, action: UnknownAction) =>
    authReducer(action.type === DO_LOGOUT_SUCCESS ? authInitialState : before, action);
  const app = runWorkers(combineReducers({ auth, mock: mockReducer }), function* () {
    yield* spawn(restartAtLogout, actionWatcher, ...others);
    yield* logoutWatcher();
  });
  return { ...app, sent, auth: () => app.getState().auth };
};

/** Runs the workers of another feature over a mocked backend, before the customer's record is loaded. */
export const runFeature = <Parts extends object>(
  responses: MockResponses,
  parts: { [Key in keyof Parts]: Reducer<Parts[Key], any> },
  watcher: Saga,
) => {
  const sent = mockEndpoints(responses);
  const start: AuthState = { ...authInitialState, clientCode: '1' };
  const auth: Reducer<AuthState> = (state = start, action) => authReducer(state, action);
  const reducer = combineReducers({ auth, mock: mockReducer, ...parts });
  return { ...runWorkers(reducer as unknown as Reducer<Parts>, watcher), sent };
};
