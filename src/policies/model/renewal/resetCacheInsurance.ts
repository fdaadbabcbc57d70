import { put, select } from 'typed-redux-saga';
import { getInsuranceDetailLoadingAction } from '../actions/detail';
import { getInsurancesLoadingAction } from '../actions/lists';
import { cacheRemoveInsuranceDetail, removeFromInsuranceCache } from '../cache/actions';
import { getOpenPolicy } from '../selectors/slice';

/** Loads anew what a request has changed of a policy. Another one that is open stays closed: its button would count as pressed. */
export function* resetCacheInsurance(key: string) {
  // The reload of the list drops the open policy.
  const open = yield* select(getOpenPolicy);
  yield* put(getInsurancesLoadingAction());
  yield* put(removeFromInsuranceCache(key));
  yield* put(cacheRemoveInsuranceDetail(key));
  if (open.key === key) yield* put(getInsuranceDetailLoadingAction(key));
}
