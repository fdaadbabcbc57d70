import { call, put, select } from 'typed-redux-saga';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { BiometricsFacade } from '../biometrics/biometricsFacade';
import { getEmail, getPwd } from '../selectors';
import { TRY_LATER } from './loginErrors';

/** An error of the biometrics must not fail the login. */
function* offerBiometrics(email: string, password: string) {
  try {
    yield* call(BiometricsFacade.build().saveCredentials, email, password);
  } catch {}
}

/** Last step of a login: offers to store the credentials, then loads the customer. */
export function* finishLogin() {
  const email = yield* select(getEmail);
  const pwd = yield* select(getPwd);
  if (!email || !pwd) {
    navigateTo(Screens.error, { title: TRY_LATER });
    return;
  }
  yield* offerBiometrics(email, decodeURI(pwd));
  yield* put(getUserByUserCodeLoadingAction());
}
