import { onLeading } from '@/core/workers/takeActions';
import { GET_VERIFY_PLATE_INSURANCE_LOADING } from './actionTypes';
import { getVerifyPlateInsurance } from './getVerifyPlateInsurance';

export function* actionWatcher() {
  yield onLeading(GET_VERIFY_PLATE_INSURANCE_LOADING, getVerifyPlateInsurance);
}
