import { onLatest } from '@/core/workers/take';
import { GET_INSURANCE_MOVEMENTS_LOADING } from '../actionTypes';
import { getInsuranceDetailMovements } from './getInsuranceDetailMovements';

export function* actionWatcher() {
  yield onLatest(GET_INSURANCE_MOVEMENTS_LOADING, getInsuranceDetailMovements);
}
