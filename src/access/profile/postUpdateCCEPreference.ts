import { put } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  type postUpdateCCEPreferenceLoadingAction,
  postUpdateCCEPreferenceSuccess,
} from '../actions/profile';
import { ensureContractKeys } from '../customer/ensureCustomer';
import { buildSendCCEEmailSchema, getCceParametersScheme } from '../models/electronicConsent';
import type { UserModel } from '../models/user';

interface Response {
  Success?: boolean;
}

/** After a lost response, only the record tells whether the consent was saved. */
function* saveConsent(user: UserModel, consent: boolean) {
  try {
    return yield* fetchOrThrow<Response>({
      apiPath: ApiPaths.postSaveCCE,
      method: 'post',
      params: getCceParametersScheme(user, consent),
    });
  } catch (error) {
    yield* put(getUserByUserCodeLoadingAction());
    throw error;
  }
}

/** Saves the consent, then sends the confirmation e-mail. The state changes only if both succeed. */
export function* postUpdateCCEPreference({
  payload: consent,
}: ReturnType<typeof postUpdateCCEPreferenceLoadingAction>) {
  yield* withLoadingModal(function* () {
    try {
      const user = yield* ensureContractKeys();
      if (!user) return failure();
      const saved = yield* saveConsent(user, consent);
      if (!saved.Success) return failure();

      const params = buildSendCCEEmailSchema(user, consent);
      const mailed = yield* fetchOrThrow<Response>({
        apiPath: ApiPaths.sendEmailByTemplate,
        method: 'post',
        params,
      });
      if (!mailed.Success) return failure();

      yield* put(postUpdateCCEPreferenceSuccess(consent));
      return success({ title: localeManager('requests.user_request_saved_successfully') });
    } catch {
      return failure();
    }
  });
}
