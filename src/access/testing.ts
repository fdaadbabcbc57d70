import type { InternalAxiosRequestConfig } from 'axios';
import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import type { Saga } from 'redux-saga';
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

interface Route {
  name: string;
  params?: object;
}

interface Watch {
  top?: string;
  knows?: (name: string) => boolean;
}

/** Keeps which screens the workers open over the one at the `top`; unmounted ones are not known. */
export const watchScreens = ({ top = 'Login', knows = () => true }: Watch = {}) => {
  const screens: Route[] = [];
  const open: Route[] = [{ name: top }];
  const dispatch = ({ type, payload }: { type: string; payload: Route }) => {
    if (type === 'POP') {
      open.pop();
    } else if (knows(payload.name)) {
      const route = { name: payload.name, key: payload.name, params: { ...payload.params } };
      open.push(route);
      screens.push({ name: payload.name, params: route.params });
    }
  };
  setNavigator({
    dispatch,
    canGoBack: () => open.length > 1,
    getCurrentRoute: () => open.at(-1),
    getRootState: () => ({ routes: open }),
  } as never);
  return { screens, open, shown: () => open.at(-1)?.name };
};

/** Runs this feature as the app does, against a backend that answers by the end of the address. */
export const runAccess = (
  answers: Record<string, Answer>,
  state: Partial<AuthState> = {},
  watcher: Saga = actionWatcher,
) => {
  const sent = answerCalls((request) => {
    const address = `${request.baseURL}${request.url}`;
    const path = Object.keys(answers).find((end) => address.endsWith(end));
    const answer = path === undefined ? { status: 404 } : answers[path];
    return typeof answer === 'function' ? answer(request) : answer;
  });
  const start: AuthState = { ...authInitialState, loginUrl: { url: PROVIDER }, ...state };
  const auth: Reducer<AuthState> = (before = start, action: UnknownAction) =>
    authReducer(action.type === DO_LOGOUT_SUCCESS ? authInitialState : before, action);
  const app = runWorkers(combineReducers({ auth, mock: mockReducer }), watcher);
  return { ...app, sent, auth: () => app.getState().auth };
};
