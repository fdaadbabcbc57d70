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

/** Without an SMS there is nothing to do on the code's screen. The number's screen tells why by itself. */
const leaveCode = () => {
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
    leaveCode();
    yield* put(getSmsChallengeInitErrorAction());
  }
}
