import { put } from 'typed-redux-saga';
import {
  getAccidentDetailErrorAction,
  getCloseAccidentDetailSuccess,
  type getAccidentDetailLoadingAction,
} from '../actions/claims';
import { ACCIDENT_DETAIL_CANCEL } from '../actionTypes';
import { isCancelOf } from '../openPolicy/isCancelOf';
import { fetchAccidentDetail } from './fetchAccidentDetail';

/** Loads the detail of a claim whose list has none. */
export function* getAccidentDetail(load: ReturnType<typeof getAccidentDetailLoadingAction>) {
  const interruptAction = isCancelOf(load.apiParams.params.ChiaveSinistro, ACCIDENT_DETAIL_CANCEL);
  try {
    yield* put(getCloseAccidentDetailSuccess(yield* fetchAccidentDetail(load, { interruptAction })));
  } catch {
    yield* put(getAccidentDetailErrorAction());
  }
}
