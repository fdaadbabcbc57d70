import { put } from 'typed-redux-saga';
import { AccidentDetailModel, type AccidentDetailRecord } from '@/policies/model/claims/accidentDetail';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getAccidentDetailErrorAction,
  getCloseAccidentDetailSuccess,
  type getAccidentDetailLoadingAction,
} from '../actions/claims';
import { ACCIDENT_DETAIL_CANCEL } from '../actionTypes';
import { isCancelOf } from '../openPolicy/isCancelOf';

/** Loads the detail of a claim whose list has none. */
export function* getAccidentDetail({ apiParams }: ReturnType<typeof getAccidentDetailLoadingAction>) {
  const interruptAction = isCancelOf(apiParams.params.ChiaveSinistro, ACCIDENT_DETAIL_CANCEL);
  try {
    const record = yield* fetchOrThrow<AccidentDetailRecord>(apiParams, { interruptAction });
    yield* put(getCloseAccidentDetailSuccess(new AccidentDetailModel(record)));
  } catch {
    yield* put(getAccidentDetailErrorAction());
  }
}
