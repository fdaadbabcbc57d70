import { isAxiosError } from 'axios';
import { put } from 'typed-redux-saga';
import {
  getDeleteEnrollmentErrorAction,
  getDeleteEnrollmentSuccessAction,
  type getDeleteEnrollmentLoadingAction,
} from '../actions/secondFactor';
import { confirm } from './fetchFactors';

/** An attempt whose answer was lost may have deleted the number all the same. */
const isGone = (failure: unknown) => isAxiosError(failure) && failure.response?.status === 404;

export function* getDeleteEnrollment({ apiParams }: ReturnType<typeof getDeleteEnrollmentLoadingAction>) {
  try {
    yield* confirm(apiParams);
    yield* put(getDeleteEnrollmentSuccessAction());
  } catch (failure) {
    yield* put(isGone(failure) ? getDeleteEnrollmentSuccessAction() : getDeleteEnrollmentErrorAction());
  }
}
