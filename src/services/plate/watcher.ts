import { onFirst } from '@/core/workers/take';
import { GET_VERIFY_PLATE_INSURANCE_LOADING } from './actionTypes';
import { getVerifyPlateInsurance } from './getVerifyPlateInsurance';

export function* actionWatcher() {
  yield onFirst(GET_VERIFY_PLATE_INSURANCE_LOADING, getVerifyPlateInsurance);
}
