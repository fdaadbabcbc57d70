import { put } from 'typed-redux-saga';
import { isOnTop, navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import {
  getSmsChallengeInitErrorAction,
  getSmsChallengeInitSuccessAction,
  type getSmsChallengeInitLoadingAction,
} from '../actions/secondFactor';
import type { ChallengeModel } from '../models/mfa';
import { callMfaApiForId } from './callMfaApi';

/**
 * Closes the SMS code screen if no SMS was sent. The phone number screen shows the error itself, the login
 * needs a modal.
 */
const closeSmsCode = () => {
  if (!isOnTop(Screens.smsCode)) return;
  navigateBack();
  if (isOnTop(Screens.login)) {
    navigateTo(Screens.error, { title: localeManager('auth.mfa.contact_number_error') });
  }
};

export function* getSmsChallenge({ apiParams }: ReturnType<typeof getSmsChallengeInitLoadingAction>) {
  try {
    yield* put(getSmsChallengeInitSuccessAction(yield* callMfaApiForId<ChallengeModel>(apiParams)));
  } catch {
    closeSmsCode();
    yield* put(getSmsChallengeInitErrorAction());
  }
}
