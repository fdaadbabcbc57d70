import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import { tooltipsMiddleware } from '@/app/store/tooltipsMiddleware';
import type { RootState } from '@/core/state';
import { runWorkers } from '@/core/workers/testing';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { tooltipsReducer } from './reducer';
import { actionWatcher } from './watcher';

/** Small store with the tour and the policy on screen. */
export const createTourStore = (policy?: Partial<InsuranceDetailModel>) => {
  const insurances = { insurance: { detail: { data: policy } } };
  const slices = { tooltips: tooltipsReducer, insurances: () => insurances, auth: () => ({}) };
  const reducer = combineReducers(slices) as unknown as Reducer<RootState, UnknownAction>;
  return runWorkers(reducer, actionWatcher, tooltipsMiddleware);
};
