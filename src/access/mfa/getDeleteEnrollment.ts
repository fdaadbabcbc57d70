import { put } from 'typed-redux-saga';
import {
  getDeleteEnrollmentErrorAction,
  getDeleteEnrollmentSuccessAction,
  type getDeleteEnrollmentLoadingAction,
} from '../actions/secondFactor';
import { confirm } from './fetchFactors';

export function* getDeleteEnrollment({ apiParams }: ReturnType<typeof getDeleteEnrollmentLoadingAction>) {
  try {
    yield* confirm(apiParams);
    yield* put(getDeleteEnrollmentSuccessAction());
  } catch {
    yield* put(getDeleteEnrollmentErrorAction());
  }
}
