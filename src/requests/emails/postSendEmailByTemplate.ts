import { put } from 'typed-redux-saga';
import { postUpdateCCEPreferenceSuccess } from '@/access/actions/profile';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { SendEmailTemplateCodes } from '@/profile/models/electronicConsent';
import type { postSendEmailByTemplateLoadingAction } from '../actions';

type Action = ReturnType<typeof postSendEmailByTemplateLoadingAction>;

function* send({ apiParams, payload: closeLoading }: Action) {
  try {
    const { Success } = yield* fetchAnswer<{ Success?: boolean }>(apiParams);
    return Success === true;
  } catch {
    return false;
  } finally {
    closeLoading();
  }
}

/** Confirms the customer's consent by e-mail; only then does the app hold the new one. */
export function* postSendEmailByTemplate(action: Action) {
  if (!(yield* send(action))) {
    navigateTo(Screens.error);
    return;
  }
  const { CodiceTemplate } = action.apiParams.params;
  yield* put(postUpdateCCEPreferenceSuccess(CodiceTemplate === SendEmailTemplateCodes.enableCCE));
  navigateTo(Screens.success, { title: localeManager('requests.user_request_saved_successfully') });
}
