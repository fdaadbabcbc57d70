import type { InternalAxiosRequestConfig } from 'axios';
import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import { answerCalls, type Reply } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { setNavigator } from '@/core/navigation/navigator';
import { DO_LOGOUT_SUCCESS } from '@/core/session';
import { runWorkers } from '@/core/workers/testing';
import { authReducer } from './reducer';
import { authInitialState, type AuthState } from './state';
import { actionWatcher } from './watcher';

type Answer = Reply | ((request: InternalAxiosRequestConfig) => Reply | Promise<Reply>);

export const PROVIDER = 'https://id.example/v1.0/token';

/** An identity token, as far as the app reads it. */
export const idToken = (claims: object) => `head.${btoa(JSON.stringify(claims))}.sign`;

/** Keeps which screens the workers open; `top` is the one that is shown. */
export const watchScreens = (top?: string) => {
  const screens: { name: string; params?: Record<string, unknown> }[] = [];
  let shown = top;
  const dispatch = ({ type, payload }: { type: string; payload: { name: string; params?: object } }) => {
    if (type === 'POP') shown = undefined;
    else screens.push({ name: (shown = payload.name), params: { ...payload.params } });
  };
  setNavigator({
    dispatch,
    canGoBack: () => true,
    getCurrentRoute: () => (shown ? { name: shown, key: shown } : undefined),
    getRootState: () => ({ routes: shown ? [{ name: shown, key: shown }] : [] }),
  } as never);
  return { screens, shown: () => shown };
};

/** Runs this feature as the app does, against a backend that answers by the end of the address. */
export const runAccess = (answers: Record<string, Answer>, state: Partial<AuthState> = {}) => {
  const sent = answerCalls((request) => {
    const address = `${request.baseURL}${request.url}`;
    const path = Object.keys(answers).find((end) => address.endsWith(end));
    const answer = path === undefined ? { status: 404 } : answers[path];
    return typeof answer === 'function' ? answer(request) : answer;
  });
  const start: AuthState = { ...authInitialState, loginUrl: { url: PROVIDER }, ...state };
  const auth: Reducer<AuthState> = (before = start, action: UnknownAction) =>
    authReducer(action.type === DO_LOGOUT_SUCCESS ? authInitialState : before, action);
  const app = runWorkers(combineReducers({ auth, mock: mockReducer }), actionWatcher);
  return { ...app, sent, auth: () => app.getState().auth };
};
