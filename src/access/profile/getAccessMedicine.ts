import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { getAccessMedicineSuccessAction, type getAccessMedicineLoadingAction } from '../actions/profile';

export function* getAccessMedicine({ apiParams }: ReturnType<typeof getAccessMedicineLoadingAction>) {
  const { Valore } = yield* fetchAnswer<{ Valore?: unknown }>(apiParams);
  yield* put(getAccessMedicineSuccessAction(Valore));
}
