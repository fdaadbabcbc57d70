import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import { getInsuranceDetailLoadingAction } from '../actions/detail';
import {
  GET_INSURANCE_DETAIL_CANCEL,
  GET_INSURANCE_DETAIL_ERROR,
  GET_INSURANCE_DETAIL_LOADING,
  GET_INSURANCE_DETAIL_SUCCESS,
} from '../actionTypes';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { getOpenPolicy } from '../selectors/slice';

const steps = [
  GET_INSURANCE_DETAIL_LOADING,
  GET_INSURANCE_DETAIL_SUCCESS,
  GET_INSURANCE_DETAIL_ERROR,
  GET_INSURANCE_DETAIL_CANCEL,
];

/**
 * Returns the open policy, or opens it and waits until it has loaded. Returns undefined if the load fails or
 * another policy is opened.
 */
export function* ensureInsuranceDetail(key: string): SagaGenerator<InsuranceDetailModel | undefined> {
  const { key: open, detail } = yield* select(getOpenPolicy);
  if (open !== key || !(detail.data || detail.loading)) yield* put(getInsuranceDetailLoadingAction(key));

  for (;;) {
    const policy = yield* select(getOpenPolicy);
    if (policy.key !== key) return undefined;
    if (!policy.detail.loading) return policy.detail.data;
    yield* take(steps);
  }
}
