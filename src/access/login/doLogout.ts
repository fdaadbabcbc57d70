import { call, delay, put } from 'typed-redux-saga';
import { cleanUserPreferences, deleteMedalliaDatabases } from '@/core/configuration/native';
import { closeScreens, isOnTop, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { doLogout as doLogoutAction } from '@/core/session';
import { clearCookies } from '@/platform/cookies';
import { deleteCopies } from '@/platform/files';
import { getLoginUrlLoading } from '../actions/login';

const PAUSE = 50;
const TRIES = 40;

/** What fails must neither keep the next customer out nor leave him the rest. */
function* cleanShell() {
  for (const clean of [clearCookies, deleteCopies, cleanUserPreferences, deleteMedalliaDatabases]) {
    try {
      yield* call(clean);
    } catch {}
  }
}

/** The SMS screens lie among the logged-out ones, and yet belong to the session. */
const leaveSecondFactor = () => closeScreens(Screens.phoneNumber, Screens.smsCode, Screens.deletePhoneNumber);

/** The sign-up choice can open only once the logged-out screens have taken the place of the others. */
function* openSignUpChoice() {
  const choice = Screens.chooseInsuranceRegistrationType;
  for (let tries = 0; tries < TRIES && !isOnTop(choice); tries += 1) {
    yield* delay(PAUSE);
    navigateTo(choice);
  }
}

/** The state is already back at its beginning when this runs. */
export function* doLogout({ payload: goToRegistration }: ReturnType<typeof doLogoutAction>) {
  leaveSecondFactor();
  yield* cleanShell();
  yield* put(getLoginUrlLoading());
  if (goToRegistration) yield* openSignUpChoice();
}
