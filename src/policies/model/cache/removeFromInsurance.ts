import { put, select } from 'typed-redux-saga';
import { addInsuranceCacheSuccess, type removeFromInsuranceCache } from './actions';
import { getAllInsuranceCache } from './selectors';

export function* removeFromInsurance({ payload: key }: ReturnType<typeof removeFromInsuranceCache>) {
  const details = yield* select(getAllInsuranceCache);
  if (!details) return;
  const { [key]: _, ...others } = details;
  yield* put(addInsuranceCacheSuccess(others));
}
