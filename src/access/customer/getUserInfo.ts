import { fork, put, select } from 'typed-redux-saga';
import type { RootState } from '@/core/state';
import { setWellnessIsAvailableAction } from '@/health/wellness/actions';
import { getSyncRequestsStatusLoadingAction } from '@/requests/actions';
import { getAgencyByCodeLoadigAction } from '../actions/agency';
import {
  getCookiesLoading,
  getKnmnvUserLoadingAction,
  getUserByUserCodeErrorAction,
  getUserByUserCodeSuccessAction,
  getUserCodeByEmailLoadingAction,
  type getUserByUserCodeLoadingAction,
} from '../actions/customer';
import {
  getBusinessWorkConditionsLoadingAction,
  getWorkConditionsLoadingAction,
} from '../actions/professions';
import { isLoadPending } from '../loads/selectors';
import { ClientType } from '../models/clientType';
import { getClientCode, getEmail } from '../selectors';
import { doAnalyticsOnLogin } from './doAnalyticsOnLogin';
import { fetchCustomer } from './fetchCustomer';
import { initMedallia } from './initMedallia';
import { loadFeaturesAfterLogin } from './loadFeaturesAfterLogin';

/** Without the edits that are being saved: the backend may reject them. */
const getStoredCustomer = ({ auth }: RootState) => auth.user;

/** Loads the customer's record and, the first time, all other data that the app needs at startup. */
export function* getUserInfo({ apiParams }: ReturnType<typeof getUserByUserCodeLoadingAction>) {
  const before = yield* select(getStoredCustomer);
  try {
    // The code has a request of its own, which then loads the record.
    const clientCode = yield* select(getClientCode);
    if (!clientCode) {
      yield* put(getUserCodeByEmailLoadingAction(yield* select(getEmail)));
      return;
    }
    const found = yield* fetchCustomer(apiParams);
    // Consents that were read or saved while the record was loading are newer than those in the record.
    const now = yield* select(getStoredCustomer);
    const cce = now?.cce === before?.cce ? found.cce : now?.cce;
    const privacyFlags = now?.privacyFlags === before?.privacyFlags ? found.privacyFlags : now?.privacyFlags;
    const user = found.with({ clientCode: found.clientCode || clientCode, cce, privacyFlags });
    yield* put(getUserByUserCodeSuccessAction(user));

    // Forked, so that surveys and analytics don't delay the other requests.
    yield* fork(initMedallia);
    yield* fork(doAnalyticsOnLogin, user);

    yield* put(setWellnessIsAvailableAction(user.isWellnessEnabled));
    yield* put(getSyncRequestsStatusLoadingAction());
    // A new request would cancel a pending one.
    if (!(yield* select(isLoadPending, 'contractKeys'))) yield* put(getKnmnvUserLoadingAction(user));
    yield* put(getCookiesLoading());
    if (!before || before.agencyCode !== user.agencyCode) {
      yield* put(getAgencyByCodeLoadigAction(user.agencyCode));
    }
    if (before) return;

    yield* put(
      user.clientType === ClientType.giuridicPerson
        ? getBusinessWorkConditionsLoadingAction()
        : getWorkConditionsLoadingAction(),
    );
    yield* loadFeaturesAfterLogin();
  } catch {
    yield* put(getUserByUserCodeErrorAction());
  }
}
