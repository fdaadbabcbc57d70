import { isAxiosError } from 'axios';
import { put } from 'typed-redux-saga';
import {
  getDeleteEnrollmentErrorAction,
  getDeleteEnrollmentSuccessAction,
  type getDeleteEnrollmentLoadingAction,
} from '../actions/secondFactor';
import { callMfaApiForSuccess } from './callMfaApi';

/** An attempt whose answer was lost may have deleted the number all the same. */
const isGone = (error: unknown) => isAxiosError(error) && error.response?.status === 404;

export function* getDeleteEnrollment({ apiParams }: ReturnType<typeof getDeleteEnrollmentLoadingAction>) {
  try {
    yield* callMfaApiForSuccess(apiParams);
    yield* put(getDeleteEnrollmentSuccessAction());
  } catch (error) {
    yield* put(isGone(error) ? getDeleteEnrollmentSuccessAction() : getDeleteEnrollmentErrorAction());
  }
}
