import { call, delay, put } from 'typed-redux-saga';
import { cleanUserPreferences, deleteMedalliaDatabases } from '@/core/configuration/native';
import { closeScreens, isOnTop, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { doLogout as doLogoutAction } from '@/core/session';
import { clearCookies } from '@/platform/cookies';
import { deleteCopies } from '@/platform/files';
import { getLoginUrlLoading } from '../actions/login';

const RETRY_DELAY = 50;
const MAX_TRIES = 40;

/** What fails must neither keep the next customer out nor leave him the rest. */
function* clearDeviceData() {
  for (const clean of [clearCookies, deleteCopies, cleanUserPreferences, deleteMedalliaDatabases]) {
    try {
      yield* call(clean);
    } catch {}
  }
}

/** The SMS screens lie among the logged-out ones, and yet belong to the session. */
const closeMfaScreens = () => closeScreens(Screens.phoneNumber, Screens.smsCode, Screens.deletePhoneNumber);

/** The sign-up choice can open only once the logged-out screens have taken the place of the others. */
function* openSignUpChoice() {
  const choice = Screens.chooseInsuranceRegistrationType;
  for (let tries = 0; tries < MAX_TRIES && !isOnTop(choice); tries += 1) {
    yield* delay(RETRY_DELAY);
    navigateTo(choice);
  }
}

/** The state is already back at its beginning when this runs. */
export function* doLogout({ payload: goToRegistration }: ReturnType<typeof doLogoutAction>) {
  closeMfaScreens();
  yield* clearDeviceData();
  yield* put(getLoginUrlLoading());
  if (goToRegistration) yield* openSignUpChoice();
}
