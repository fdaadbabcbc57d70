import { put, select } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import {
  type postUpdateCCEPreferenceLoadingAction,
  postUpdateCCEPreferenceSuccess,
} from '../actions/profile';
import { buildSendCCEEmailSchema } from '../models/electronicConsent';
import { getUserInformation } from '../selectors';

interface Answer {
  Success?: boolean;
}

/** Saves the consent, then sends the confirmation e-mail. The state changes only if both succeed. */
export function* postUpdateCCEPreference({
  payload: consent,
  apiParams,
}: ReturnType<typeof postUpdateCCEPreferenceLoadingAction>) {
  yield* withLoadingModal(function* () {
    try {
      const saved = yield* fetchOrThrow<Answer>(apiParams);
      const user = yield* select(getUserInformation);
      if (!saved.Success || !user) return failure();

      const params = buildSendCCEEmailSchema(user, consent);
      const mailed = yield* fetchOrThrow<Answer>({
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
