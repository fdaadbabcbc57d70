import { put } from 'typed-redux-saga';
import { navigateBack } from '@/core/navigation/navigator';
import {
  getSmsChallengeInitErrorAction,
  getSmsChallengeInitSuccessAction,
  type getSmsChallengeInitLoadingAction,
} from '../actions/secondFactor';
import type { ChallengeModel } from '../models/secondFactor';
import { fetchFactors } from './fetchFactors';

/** Has an SMS sent; without one there is nothing to do on the code's screen. */
export function* getSmsChallenge({ apiParams }: ReturnType<typeof getSmsChallengeInitLoadingAction>) {
  try {
    yield* put(getSmsChallengeInitSuccessAction(yield* fetchFactors<ChallengeModel>(apiParams)));
  } catch {
    navigateBack();
    yield* put(getSmsChallengeInitErrorAction());
  }
}
