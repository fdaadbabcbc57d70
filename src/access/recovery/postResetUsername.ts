import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { encrypt } from '@/core/encryption/encrypt';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { BiometricsFacade } from '../biometrics/biometricsFacade';
import { ensureClientCode } from '../customer/ensureCustomer';
import type { ClientRecord } from '../models/clientRecord';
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

/** The change itself needs no token. Reading the customer's record first prevents it if the session has expired. */
function* fetchOwnPersonCode(): SagaGenerator<string> {
  yield* ensureClientCode();
  const { apiParams } = getUserByUserCodeLoadingAction();
  const { CodiceFiscale, PartitaIva } = yield* fetchOrThrow<ClientRecord>(apiParams);
  return CodiceFiscale || PartitaIva || '';
}

export function* postResetUsername({
  payload: { newEmail, personCode },
}: ReturnType<typeof postResetUsernameLoadingAction>) {
  yield* withLoadingModal(function* () {
    const refusal = yield* checkEmail(newEmail, false);
    if (refusal) return refusal;

    const CodiceFiscale = yield* encrypt(personCode ?? (yield* fetchOwnPersonCode()));
    const NuovaEmail = CodiceFiscale && (yield* encrypt(newEmail));
    if (!NuovaEmail) return failure();

    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>(
      { apiPath: ApiPaths.postResetUsername, method: 'post', params: { CodiceFiscale, NuovaEmail } },
      { auth: false },
    );
    if (!Success) return showSameEmailError;

    yield* removeStoredCredentials();
    yield* put(resetRegistrationParams());
    return success({
      modalProps: { type: 'resetUsername', email: newEmail },
      action: () => closeScreens(Screens.resetUsernameRequest),
    });
  });
}
