import type { Action } from 'redux';
import { put } from 'typed-redux-saga';
import { AccidentDetailModel, type AccidentDetailRecord } from '@/claims/models/accidentDetail';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  getAccidentDetailErrorAction,
  getCloseAccidentDetailSuccess,
  type cancelAccidentDetail,
  type getAccidentDetailLoadingAction,
} from '../actions/claims';
import { ACCIDENT_DETAIL_CANCEL } from '../actionTypes';

type Cancel = ReturnType<typeof cancelAccidentDetail>;

const isCancelOf = (accidentKey: string) => (action: Action) =>
  action.type === ACCIDENT_DETAIL_CANCEL && (action as Cancel).payload === accidentKey;

/** For the screen of a claim that its list told no detail of. */
export function* getAccidentDetail({ apiParams }: ReturnType<typeof getAccidentDetailLoadingAction>) {
  const interruptAction = isCancelOf(apiParams.params.ChiaveSinistro);
  try {
    const record = yield* fetchAnswer<AccidentDetailRecord>(apiParams, { interruptAction });
    yield* put(getCloseAccidentDetailSuccess(new AccidentDetailModel(record)));
  } catch {
    yield* put(getAccidentDetailErrorAction());
  }
}
