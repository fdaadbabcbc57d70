import { call, put, select } from 'typed-redux-saga';
import { getUserCodeByEmailLoadingAction } from '../actions/customer';
import { BiometricsFacade } from '../biometrics/biometricsFacade';
import { refuseLogin, refuseLoginAfter, TRY_LATER } from '../login/loginErrors';
import { getEmail, getPwd } from '../selectors';

/** The last step of a login: offers to keep the credentials, then asks who the customer is. */
export function* getUserCode() {
  const email = yield* select(getEmail);
  const pwd = yield* select(getPwd);
  if (!email || !pwd) {
    yield* refuseLogin(TRY_LATER);
    return;
  }
  try {
    yield* call(BiometricsFacade.build().saveCredentials, email, decodeURI(pwd));
    yield* put(getUserCodeByEmailLoadingAction(email));
  } catch (failure) {
    yield* refuseLoginAfter(failure);
  }
}
