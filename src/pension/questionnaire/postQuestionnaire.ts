import { select, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { ApiPaths } from '@/core/backend/apiPaths';
import { closeScreens, isOpen, getRoutesClosedBy, navigateTo } from '@/core/navigation/navigator';
import { markFormSubmitted } from '@/core/navigation/unsavedForms';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { failure, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { fetchPensionResponse } from '../fetchPensionResponse';
import { getQuestionnaireForm } from '../selectors';
import { buildPostQuestionnaireParams } from './buildPostQuestionnaireParams';

/** Closing the document leads back to the policy. */
const close = () => closeScreens(Screens.assetReader, Screens.questionnaireSummary, Screens.questionnaire);

/** Has the questionnaire kept, and shows it as it was printed. */
export function* postQuestionnaire(): SagaGenerator<void> {
  const user = yield* select(getUserInformation);
  const { policy, ...answers } = yield* select(getQuestionnaireForm);
  if (!user || !policy) return;

  yield* withLoadingModal(function* () {
    const { PdfUrl: uri } = yield* fetchPensionResponse<{ PdfUrl?: string }>({
      apiPath: ApiPaths.postQuestionnaire,
      method: 'post',
      params: buildPostQuestionnaireParams(user, policy, answers),
    });
    if (!uri) return failure();
    // Its pages stay open beneath the document.
    getRoutesClosedBy(Screens.insurance).forEach(({ key }) => markFormSubmitted(key));
    const title = localeManager('iorp.iorp_questionnaire_intro_title');
    return () => {
      // A link that was followed meanwhile leads away first.
      if (!isOpen(Screens.questionnaireSummary)) return;
      navigateTo(Screens.assetReader, { type: 'url', uri, title, onBackPress: close });
    };
  });
}
