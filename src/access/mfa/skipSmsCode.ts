import { put, select } from 'typed-redux-saga';
import { getSmsChallengeVerifySuccessAction, type setMfaIsEnabledFromRemote } from '../actions/secondFactor';
import { isWaitingForCode } from '../selectors';

/** Whoever waits for a code when they are switched off goes on as if it had been right. */
export function* skipSmsCode({ payload: isAsked }: ReturnType<typeof setMfaIsEnabledFromRemote>) {
  if (!isAsked && (yield* select(isWaitingForCode))) yield* put(getSmsChallengeVerifySuccessAction());
}
