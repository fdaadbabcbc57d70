import { combineReducers, type UnknownAction } from 'redux';
import { spawn } from 'typed-redux-saga';
import { authReducer } from '@/access/reducer';
import { authInitialState, type AuthState } from '@/access/state';
import { mockEndpoints, type MockResponses } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { restartAtLogout } from '@/core/workers/restartAtLogout';
import { runWorkers } from '@/core/workers/testing';
import { servicesReducer } from '@/services/catalogue/reducer';
import { cacheReducer } from './cache/reducer';
import { actionWatcher as cacheWatcher } from './cache/watcher';
import { insurancesReducer } from './reducer';
import { actionWatcher } from './watcher';

type Worker = Parameters<typeof restartAtLogout>[0];

/**
 * Runs the workers of this feature, and those of `others`, for a signed-in customer. The backend has
 * responses for these paths.
 */
export const runPolicyWorkers = (
  responses: MockResponses,
  customer: Partial<AuthState> = {},
  ...others: Worker[]
) => {
  const sent = mockEndpoints(responses);
  const auth: AuthState = { ...authInitialState, token: 'Bearer token', clientCode: '1', ...customer };
  const reducer = combineReducers({
    auth: (state: AuthState = auth, action: UnknownAction) => authReducer(state, action),
    services: servicesReducer,
    mock: mockReducer,
    insurances: insurancesReducer,
    cache: cacheReducer,
  });
  const app = runWorkers(reducer, function* () {
    yield* spawn(restartAtLogout, actionWatcher, cacheWatcher, ...others);
  });
  return { ...app, sent, insurances: () => app.getState().insurances };
};
