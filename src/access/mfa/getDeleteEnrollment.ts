import { put } from 'typed-redux-saga';
import {
  getDeleteEnrollmentErrorAction,
  getDeleteEnrollmentSuccessAction,
  type getDeleteEnrollmentLoadingAction,
} from '../actions/secondFactor';
import { fetchFactors } from './fetchFactors';

export function* getDeleteEnrollment({ apiParams }: ReturnType<typeof getDeleteEnrollmentLoadingAction>) {
  try {
    yield* fetchFactors(apiParams);
    yield* put(getDeleteEnrollmentSuccessAction());
  } catch {
    yield* put(getDeleteEnrollmentErrorAction());
  }
}
