import { put, select } from 'typed-redux-saga';
import { getInsuranceDetailLoadingAction } from '../actions/detail';
import { getInsurancesLoadingAction } from '../actions/lists';
import { cacheRemoveInsuranceDetail, removeFromInsuranceCache } from '../cache/actions';
import { getOpenPolicy } from '../selectors/slice';

/**
 * Reloads a policy that a request has changed. If another policy was open, that one isn't opened again,
 * because its button would count as pressed.
 */
export function* resetCacheInsurance(key: string) {
  // Reloading the list clears the open policy, so its key is read before.
  const open = yield* select(getOpenPolicy);
  yield* put(getInsurancesLoadingAction());
  yield* put(removeFromInsuranceCache(key));
  yield* put(cacheRemoveInsuranceDetail(key));
  if (open.key === key) yield* put(getInsuranceDetailLoadingAction(key));
}
