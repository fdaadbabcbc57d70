import { call, put } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { encrypt } from '@/core/encryption/encrypt';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { BiometricsFacade } from '../biometrics/biometricsFacade';
import { resetRegistrationParams, type postResetUsernameLoadingAction } from '../registration/actions';
import { checkEmail } from '../registration/checks/checkEmail';
import { showSameEmailError } from '../registration/checks/results';

/**
 * The credentials stored for biometric logins hold the old e-mail. An error here doesn't matter: the e-mail
 * is already changed.
 */
function* removeStoredCredentials() {
  try {
    yield* call(BiometricsFacade.build().resetCredentials);
  } catch {}
}

export function* postResetUsername({ payload }: ReturnType<typeof postResetUsernameLoadingAction>) {
  const email = payload.NuovaEmail;
  yield* withLoadingModal(function* () {
    const refusal = yield* checkEmail(email, false);
    if (refusal) return refusal;

    const CodiceFiscale = yield* encrypt(payload.CodiceFiscale);
    const NuovaEmail = CodiceFiscale && (yield* encrypt(email));
    if (!NuovaEmail) return failure();

    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>(
      { apiPath: ApiPaths.postResetUsername, method: 'post', params: { CodiceFiscale, NuovaEmail } },
      { auth: false },
    );
    if (!Success) return showSameEmailError;

    yield* removeStoredCredentials();
    yield* put(resetRegistrationParams());
    return success({
      modalProps: { type: 'resetUsername', email },
      action: () => closeScreens(Screens.resetUsernameRequest),
    });
  });
}
