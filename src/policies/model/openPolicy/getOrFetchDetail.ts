import { put, select, type SagaGenerator } from 'typed-redux-saga';
import type { getInsuranceDetailLoadingAction } from '../actions/detail';
import { cacheRemoveInsuranceDetail } from '../cache/actions';
import { getCachedInsurances } from '../cache/selectors';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { fetchDetail } from './fetchDetail';

/** Returns the policy from the cache, or fetches it. */
export function* getOrFetchDetail(
  load: ReturnType<typeof getInsuranceDetailLoadingAction>,
): SagaGenerator<InsuranceDetailModel> {
  const { key, isActive, updatedName } = load.payload;
  if (updatedName) yield* put(cacheRemoveInsuranceDetail(key));
  const cached = (yield* select(getCachedInsurances))[key]?.detail;
  return cached ?? (yield* fetchDetail(load, isActive));
}
