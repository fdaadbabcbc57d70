import { put, select } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  type postUpdateCCEPreferenceLoadingAction,
  postUpdateCCEPreferenceSuccess,
} from '../actions/profile';
import { buildSendCCEEmailSchema } from '../models/electronicConsent';
import { getUserInformation } from '../selectors';

interface Response {
  Success?: boolean;
}

/** After a lost response, only the record tells whether the consent was saved. */
function* saveConsent(apiParams: ApiParams) {
  try {
    return yield* fetchOrThrow<Response>(apiParams);
  } catch (error) {
    yield* put(getUserByUserCodeLoadingAction());
    throw error;
  }
}

/** Saves the consent, then sends the confirmation e-mail. The state changes only if both succeed. */
export function* postUpdateCCEPreference({
  payload: consent,
  apiParams,
}: ReturnType<typeof postUpdateCCEPreferenceLoadingAction>) {
  yield* withLoadingModal(function* () {
    try {
      const saved = yield* saveConsent(apiParams);
      const user = yield* select(getUserInformation);
      if (!saved.Success || !user) return failure();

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
