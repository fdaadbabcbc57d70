import { onFirst } from '@/core/workers/take';
import { GET_VERIFY_PLATE_INSURANCE_LOADING } from '@/requests/actionTypes';
import { getVerifyPlateInsurance } from './getVerifyPlateInsurance';

export function* actionWatcher() {
  yield onFirst(GET_VERIFY_PLATE_INSURANCE_LOADING, getVerifyPlateInsurance);
}
