import { cancelled, put, select } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { openLoadingModal } from '@/core/navigation/loadingModal';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { SendEmailTemplateCodes } from '@/profile/models/electronicConsent';
import { postSendEmailByTemplateLoadingAction } from '@/requests/actions';
import { SendEmailTypes } from '@/requests/emails/emailTypes';
import type { postUpdateCCEPreferenceLoadingAction } from '../actions/profile';
import { getUserInformation } from '../selectors';

/** Saves the consent, then has it confirmed by e-mail; the loading modal stays open until that has gone out. */
export function* postUpdateCCEPreference({
  payload: consent,
  apiParams,
}: ReturnType<typeof postUpdateCCEPreferenceLoadingAction>) {
  const closeLoading = openLoadingModal();
  try {
    const { Success } = yield* fetchAnswer<{ Success?: boolean }>(apiParams);
    const user = yield* select(getUserInformation);
    if (!Success || !user) throw new Error('The consent was not saved');

    const code = consent ? SendEmailTemplateCodes.enableCCE : SendEmailTemplateCodes.disableCCE;
    yield* put(postSendEmailByTemplateLoadingAction({ type: SendEmailTypes.cce, code, user }, closeLoading));
  } catch {
    closeLoading();
    navigateTo(Screens.error);
  } finally {
    if (yield* cancelled()) closeLoading();
  }
}
