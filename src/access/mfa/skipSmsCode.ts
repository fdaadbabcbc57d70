import { put, select } from 'typed-redux-saga';
import { getSmsChallengeVerifySuccessAction, type setMfaIsEnabledFromRemote } from '../actions/secondFactor';
import { isWaitingForCode } from '../selectors';

/** If MFA is switched off remotely while the customer is asked for a code, treat the code as verified. */
export function* skipSmsCode({ payload: isAsked }: ReturnType<typeof setMfaIsEnabledFromRemote>) {
  if (!isAsked && (yield* select(isWaitingForCode))) yield* put(getSmsChallengeVerifySuccessAction());
}
