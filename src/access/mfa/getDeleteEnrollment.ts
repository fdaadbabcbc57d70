import { isAxiosError } from 'axios';
import { put } from 'typed-redux-saga';
import {
  getDeleteEnrollmentErrorAction,
  getDeleteEnrollmentSuccessAction,
  type getDeleteEnrollmentLoadingAction,
} from '../actions/secondFactor';
import { callMfaApi } from './callMfaApi';

/** An earlier attempt, whose response was lost, may already have deleted the number. */
const isNotFound = (error: unknown) => isAxiosError(error) && error.response?.status === 404;

export function* getDeleteEnrollment({ apiParams }: ReturnType<typeof getDeleteEnrollmentLoadingAction>) {
  try {
    yield* callMfaApi(apiParams);
    yield* put(getDeleteEnrollmentSuccessAction());
  } catch (error) {
    yield* put(isNotFound(error) ? getDeleteEnrollmentSuccessAction() : getDeleteEnrollmentErrorAction());
  }
}
