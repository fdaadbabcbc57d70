import { call, delay, put } from 'typed-redux-saga';
import { cleanUserPreferences, deleteMedalliaDatabases } from '@/core/configuration/native';
import { closeScreens, isOnTop, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { doLogout } from '@/core/session';
import { deleteCopies } from '@/platform/files/files';
import { clearCookies } from '@/platform/network/cookies';
import { getLoginUrlLoading } from '../actions/login';

const RETRY_DELAY = 50;
const MAX_TRIES = 40;

/** Errors are ignored: each step must run, and none may keep the next customer from signing in. */
function* clearDeviceData() {
  for (const clean of [clearCookies, deleteCopies, cleanUserPreferences, deleteMedalliaDatabases]) {
    try {
      yield* call(clean);
    } catch {}
  }
}

/** These screens belong to the login stack, so a logout doesn't close them by itself. */
const closeMfaScreens = () => closeScreens(Screens.phoneNumber, Screens.smsCode, Screens.deletePhoneNumber);

/** Retries until the login stack is mounted: the sign-up screen can't open before. */
function* openSignUpChoice() {
  const choice = Screens.chooseInsuranceRegistrationType;
  for (let tries = 0; tries < MAX_TRIES && !isOnTop(choice); tries += 1) {
    yield* delay(RETRY_DELAY);
    navigateTo(choice);
  }
}

/** The reducers have already reset the state when this runs. */
export function* cleanUpAfterLogout({ payload: goToRegistration }: ReturnType<typeof doLogout>) {
  closeMfaScreens();
  yield* clearDeviceData();
  yield* put(getLoginUrlLoading());
  if (goToRegistration) yield* openSignUpChoice();
}
