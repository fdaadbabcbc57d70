import type { Action } from 'redux';
import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import {
  getInsuranceDetailRefreshErrorAction,
  getInsuranceDetailRefreshSuccessAction,
  type getInsuranceDetailRefreshLoadingAction,
} from '../actions/detail';
import { GET_INSURANCE_DETAIL_LOADING } from '../actionTypes';
import { cacheInsurance } from '../cache/actions';
import { getClientInsurancesRefreshed } from '../lists/getClientInsurancesRefreshed';
import { getInsuranceDetail } from '../selectors/slice';
import { fetchDetail } from './fetchDetail';
import { getInsuranceDetailOthersInfo } from './getInsuranceDetailOthersInfo';
import { isCancelOf } from './isCancelOf';
import { loadTickets } from './loadTickets';

type Refresh = ReturnType<typeof getInsuranceDetailRefreshLoadingAction>;

function* refresh(load: Refresh): SagaGenerator<void> {
  const { data: current } = yield* select(getInsuranceDetail);
  const detail = yield* fetchDetail(load, current?.isActive);
  yield* getClientInsurancesRefreshed(true);
  // Reloading the lists has just cleared the open policy. Add nothing asynchronous before the success action
  // below, or its screen flickers.
  yield* getInsuranceDetailOthersInfo(detail);
  yield* put(cacheInsurance({ insuranceKey: detail.key, key: 'detail', data: detail }));
  yield* put(getInsuranceDetailRefreshSuccessAction(detail));
  yield* loadTickets(detail);
}

/** Refreshes the open policy. Opening another policy cancels it. */
export function* getInsuranceDetailRefreshLoading(load: Refresh) {
  const isInterrupted = (action: Action) =>
    action.type === GET_INSURANCE_DETAIL_LOADING || isCancelOf(load.payload.key)(action);
  try {
    yield* untilInterrupted(refresh(load), isInterrupted);
  } catch {
    yield* put(getInsuranceDetailRefreshErrorAction());
  }
}
