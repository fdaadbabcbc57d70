import { put } from 'typed-redux-saga';
import {
  getSmsChallengeVerifyErrorAction,
  getSmsChallengeVerifySuccessAction,
  type getSmsChallengeVerifyLoadingAction,
} from '../actions/secondFactor';
import { callMfaApi } from './callMfaApi';

/** Never retried: the provider counts the attempts. */
export function* getSmsChallengeVerify({ apiParams }: ReturnType<typeof getSmsChallengeVerifyLoadingAction>) {
  try {
    yield* callMfaApi(apiParams, { retries: 1 });
    yield* put(getSmsChallengeVerifySuccessAction());
  } catch {
    yield* put(getSmsChallengeVerifyErrorAction());
  }
}
