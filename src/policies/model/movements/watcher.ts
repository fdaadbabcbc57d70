import { onLatest } from '@/core/workers/takeActions';
import { GET_INSURANCE_MOVEMENTS_LOADING } from '../actionTypes';
import { getInsuranceDetailMovements } from './getInsuranceDetailMovements';

export function* actionWatcher() {
  yield onLatest(GET_INSURANCE_MOVEMENTS_LOADING, getInsuranceDetailMovements);
}
