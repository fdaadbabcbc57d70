import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getAccessMedicineSuccessAction, type getAccessMedicineLoadingAction } from '../actions/profile';

export function* getAccessMedicine({ apiParams }: ReturnType<typeof getAccessMedicineLoadingAction>) {
  const { Valore } = yield* fetchOrThrow<{ Valore?: unknown }>(apiParams);
  yield* put(getAccessMedicineSuccessAction(Valore));
}
