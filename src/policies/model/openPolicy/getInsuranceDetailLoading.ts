import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import {
  getInsuranceDetailErrorAction,
  getInsuranceDetailSuccessAction,
  type getInsuranceDetailLoadingAction,
} from '../actions/detail';
import { cacheInsurance, cacheRemoveInsuranceDetail } from '../cache/actions';
import { getCachedInsurances } from '../cache/selectors';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { fetchDetail } from './fetchDetail';
import { getInsuranceDetailOthersInfo } from './getInsuranceDetailOthersInfo';
import { isLeft } from './isLeft';
import { loadTickets } from './loadTickets';

type Load = ReturnType<typeof getInsuranceDetailLoadingAction>;

function* obtainDetail(load: Load): SagaGenerator<InsuranceDetailModel> {
  const { key, isActive, updatedName } = load.payload;
  if (updatedName) yield* put(cacheRemoveInsuranceDetail(key));
  const cached = (yield* select(getCachedInsurances))[key]?.detail;
  return cached ?? (yield* fetchDetail(load, isActive));
}

function* open(load: Load) {
  const { key } = load.payload;
  const detail = yield* untilInterrupted(obtainDetail(load), isLeft(key));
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
