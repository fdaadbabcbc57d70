import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import { spawn } from 'typed-redux-saga';
import { answerPaths, type Answers } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { DO_LOGOUT_SUCCESS } from '@/core/session';
import { runWorkers } from '@/core/workers/testing';
import { untilLogout } from '@/core/workers/untilLogout';
import { authReducer } from './reducer';
import { authInitialState, type AuthState } from './state';
import { actionWatcher, logoutWatcher } from './watcher';

export const PROVIDER = 'https://id.example/v1.0/token';

/** An identity token, as far as the app reads it. */
export const idToken = (claims: object) => `head.${btoa(JSON.stringify(claims))}.sign`;

/** Runs this feature's workers, and those of `others`, as the app does, over a backend that answers these paths. */
export const runAccess = (
  answers: Answers,
  state: Partial<AuthState> = {},
  ...others: Parameters<typeof untilLogout>
) => {
  const sent = answerPaths(answers);
  const start: AuthState = { ...authInitialState, loginUrl: { url: PROVIDER }, ...state };
  const auth: Reducer<AuthState> = (before = start, action: UnknownAction) =>
    authReducer(action.type === DO_LOGOUT_SUCCESS ? authInitialState : before, action);
  const app = runWorkers(combineReducers({ auth, mock: mockReducer }), function* () {
    yield* spawn(untilLogout, actionWatcher, ...others);
    yield* logoutWatcher();
  });
  return { ...app, sent, auth: () => app.getState().auth };
};
