import { put } from 'typed-redux-saga';
import { isOnTop, navigateBack } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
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
    if (isOnTop(Screens.smsCode)) navigateBack();
    yield* put(getSmsChallengeInitErrorAction());
  }
}
