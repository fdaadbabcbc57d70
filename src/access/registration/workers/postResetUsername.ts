import { call, put } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { encrypt } from '@/core/encryption/encrypt';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { BiometricsFacade } from '../../biometrics/biometricsFacade';
import { resetRegistrationParams, type postResetUsernameLoadingAction } from '../actions';
import { checkEmail } from '../checks/checkEmail';
import { refuseSameEmail } from '../checks/endings';

/** Asks for another login e-mail; the credentials kept for biometric logins are those of the old one. */
export function* postResetUsername({ payload }: ReturnType<typeof postResetUsernameLoadingAction>) {
  const email = payload.NuovaEmail;
  yield* withLoadingModal(function* () {
    const refusal = yield* checkEmail(email, false);
    if (refusal) return refusal;

    const CodiceFiscale = yield* encrypt(payload.CodiceFiscale);
    const NuovaEmail = CodiceFiscale && (yield* encrypt(email));
    if (!NuovaEmail) return failure();

    const { Success } = yield* fetchAnswer<{ Success?: boolean }>(
      { apiPath: ApiPaths.postResetUsername, method: 'post', params: { CodiceFiscale, NuovaEmail } },
      { auth: false },
    );
    if (!Success) return refuseSameEmail;

    yield* call(BiometricsFacade.build().resetCredentials);
    yield* put(resetRegistrationParams());
    return success({
      modalProps: { type: 'resetUsername', email },
      action: () => closeScreens(Screens.resetUsernameRequest),
    });
  });
}
