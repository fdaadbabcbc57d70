import { onEvery } from '@/core/workers/takeActions';
import { ADD_INSURANCE_CACHE_LOADING, REMOVE_FROM_INSURANCE_CACHE } from './actionTypes';
import { addInsuranceCache } from './addInsuranceCache';
import { removeFromInsurance } from './removeFromInsurance';

export function* actionWatcher() {
  yield onEvery(ADD_INSURANCE_CACHE_LOADING, addInsuranceCache);
  yield onEvery(REMOVE_FROM_INSURANCE_CACHE, removeFromInsurance);
}
