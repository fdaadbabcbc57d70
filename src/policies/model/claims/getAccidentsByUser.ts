import { put, select } from 'typed-redux-saga';
import { getClientType } from '@/access/selectors';
import {
  getAccidentsByUserError,
  getAccidentsByUserSuccessAction,
  type getAccidentsByUserLoadingAction,
} from '../actions/claims';
import { fetchAccidents } from './fetchAccidents';

export function* getAccidentsByUser({ apiParams }: ReturnType<typeof getAccidentsByUserLoadingAction>) {
  try {
    const { accidents } = yield* fetchAccidents(apiParams, yield* select(getClientType));
    yield* put(getAccidentsByUserSuccessAction(accidents));
  } catch {
    yield* put(getAccidentsByUserError());
  }
}
