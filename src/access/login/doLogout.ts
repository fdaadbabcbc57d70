import { call, delay, put } from 'typed-redux-saga';
import { isOnTop, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { doLogout as doLogoutAction } from '@/core/session';
import { device } from '@/platform/device';
import { shell } from '@/platform/shell';
import { getLoginUrlLoading } from '../actions/login';

const PAUSE = 50;
const TRIES = 40;

/** Only iOS keeps something of the customer in the shell. A failure must not keep the next one out. */
function* cleanShell() {
  if (device.os !== 'ios') return;
  try {
    yield* call(shell.cleanUserPreferences);
    yield* call(shell.deleteMedalliaDatabase);
  } catch {
    return;
  }
}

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
  yield* cleanShell();
  yield* put(getLoginUrlLoading());
  if (goToRegistration) yield* openSignUpChoice();
}
