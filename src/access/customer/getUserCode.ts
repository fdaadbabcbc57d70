import { call, put, select } from 'typed-redux-saga';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getUserCodeByEmailLoadingAction } from '../actions/customer';
import { BiometricsFacade } from '../biometrics/biometricsFacade';
import { TRY_LATER } from '../login/loginErrors';
import { getEmail, getPwd } from '../selectors';

/** A login goes on whatever becomes of the biometrics. */
function* offerBiometrics(email: string, password: string) {
  try {
    yield* call(BiometricsFacade.build().saveCredentials, email, password);
  } catch {}
}

/** The last step of a login: offers to keep the credentials, then asks who the customer is. */
export function* getUserCode() {
  const email = yield* select(getEmail);
  const pwd = yield* select(getPwd);
  if (!email || !pwd) {
    navigateTo(Screens.error, { title: TRY_LATER });
    return;
  }
  yield* offerBiometrics(email, decodeURI(pwd));
  yield* put(getUserCodeByEmailLoadingAction(email));
}
