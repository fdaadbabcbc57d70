import { put, select } from 'typed-redux-saga';
import { addInsuranceCacheSuccess, type addInsuranceCacheLoading } from './actions';
import { getAllInsuranceCache } from './selectors';

export function* addInsuranceCache({ payload: detail }: ReturnType<typeof addInsuranceCacheLoading>) {
  const details = yield* select(getAllInsuranceCache);
  yield* put(addInsuranceCacheSuccess({ ...details, [detail.key]: detail }));
}
