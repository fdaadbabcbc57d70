import { put } from 'typed-redux-saga';
import { AccidentDetailModel, type AccidentDetailRecord } from '@/claims/models/accidentDetail';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  getAccidentDetailErrorAction,
  getCloseAccidentDetailSuccess,
  type getAccidentDetailLoadingAction,
} from '../actions/claims';
import { ACCIDENT_DETAIL_CANCEL } from '../actionTypes';
import { isLeft } from '../openPolicy/isLeft';

/** For the screen of a claim that its list told no detail of. */
export function* getAccidentDetail({ apiParams }: ReturnType<typeof getAccidentDetailLoadingAction>) {
  const interruptAction = isLeft(apiParams.params.ChiaveSinistro, ACCIDENT_DETAIL_CANCEL);
  try {
    const record = yield* fetchAnswer<AccidentDetailRecord>(apiParams, { interruptAction });
    yield* put(getCloseAccidentDetailSuccess(new AccidentDetailModel(record)));
  } catch {
    yield* put(getAccidentDetailErrorAction());
  }
}
