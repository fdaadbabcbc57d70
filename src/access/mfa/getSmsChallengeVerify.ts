import { put } from 'typed-redux-saga';
import {
  getSmsChallengeVerifyErrorAction,
  getSmsChallengeVerifySuccessAction,
  type getSmsChallengeVerifyLoadingAction,
} from '../actions/secondFactor';
import { callMfaApiForSuccess } from './callMfaApi';

/** The provider counts the attempts: one tap may spend only one. */
export function* getSmsChallengeVerify({ apiParams }: ReturnType<typeof getSmsChallengeVerifyLoadingAction>) {
  try {
    yield* callMfaApiForSuccess(apiParams, { retries: 1 });
    yield* put(getSmsChallengeVerifySuccessAction());
  } catch {
    yield* put(getSmsChallengeVerifyErrorAction());
  }
}
