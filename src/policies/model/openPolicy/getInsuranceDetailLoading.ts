import { put } from 'typed-redux-saga';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import {
  getInsuranceDetailErrorAction,
  getInsuranceDetailSuccessAction,
  type getInsuranceDetailLoadingAction,
} from '../actions/detail';
import { cacheInsurance } from '../cache/actions';
import { getInsuranceDetailOthersInfo } from './getInsuranceDetailOthersInfo';
import { isCancelOf } from './isCancelOf';
import { loadTickets } from './loadTickets';
import { getOrFetchDetail } from './getOrFetchDetail';

type Load = ReturnType<typeof getInsuranceDetailLoadingAction>;

function* open(load: Load) {
  const { key } = load.payload;
  const detail = yield* untilInterrupted(getOrFetchDetail(load), isCancelOf(key));
  yield* getInsuranceDetailOthersInfo(detail);
  yield* put(cacheInsurance({ insuranceKey: key, key: 'detail', data: detail }));
  yield* put(getInsuranceDetailSuccessAction(detail));
  yield* loadTickets(detail);
}

export function* getInsuranceDetailLoading(load: Load) {
  try {
    yield* open(load);
  } catch {
    yield* put(getInsuranceDetailErrorAction());
  }
}
