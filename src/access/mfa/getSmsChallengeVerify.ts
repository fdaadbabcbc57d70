import { put } from 'typed-redux-saga';
import {
  getSmsChallengeVerifyErrorAction,
  getSmsChallengeVerifySuccessAction,
  type getSmsChallengeVerifyLoadingAction,
} from '../actions/secondFactor';
import { confirm } from './fetchFactors';

/** The provider counts the attempts: one tap may spend only one. */
export function* getSmsChallengeVerify({ apiParams }: ReturnType<typeof getSmsChallengeVerifyLoadingAction>) {
  try {
    yield* confirm(apiParams, { retries: 1 });
    yield* put(getSmsChallengeVerifySuccessAction());
  } catch {
    yield* put(getSmsChallengeVerifyErrorAction());
  }
}
