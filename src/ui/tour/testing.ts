import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Reducer,
  type UnknownAction,
} from 'redux';
import createSagaMiddleware from 'redux-saga';
import type { RootState } from '@/core/state';
import type { InsuranceDetailModel } from '@/policies/models/insuranceDetail';
import { insurancesInitialState } from '@/policies/model/state';
import { tooltipsMiddleware } from './middleware';
import { tooltipsReducer } from './reducer';
import { actionWatcher } from './watcher';

/** The tour in a small store of its own, with the policy that is on screen. */
export const createTourStore = (policy?: Partial<InsuranceDetailModel>) => {
  const { insurance } = insurancesInitialState;
  const detail = { ...insurance.detail, data: policy };
  const insurances = { ...insurancesInitialState, insurance: { ...insurance, detail } };
  const workers = createSagaMiddleware();
  const slices = { tooltips: tooltipsReducer, insurances: () => insurances, auth: () => ({}) };
  const store = createStore(
    combineReducers(slices) as unknown as Reducer<RootState, UnknownAction>,
    applyMiddleware(workers, tooltipsMiddleware),
  );
  workers.run(actionWatcher);
  return store;
};
