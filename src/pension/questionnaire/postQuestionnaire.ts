import { select, type SagaGenerator } from 'typed-redux-saga';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import { ApiPaths } from '@/core/backend/apiPaths';
import { closeScreens, isOpen, getRoutesClosedBy, navigateTo } from '@/core/navigation/navigator';
import { markFormSubmitted } from '@/core/navigation/unsavedForms';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { failure, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { fetchPensionResponse } from '../fetchPensionResponse';
import { getQuestionnaireForm } from '../selectors';
import { buildPostQuestionnaireParams } from './buildPostQuestionnaireParams';

/** Closing the PDF returns to the policy. */
const close = () => closeScreens(Screens.assetReader, Screens.questionnaireSummary, Screens.questionnaire);

/** Saves the answers and opens the questionnaire as a PDF. */
export function* postQuestionnaire(): SagaGenerator<void> {
  const { policy, ...answers } = yield* select(getQuestionnaireForm);
  if (!policy) return;

  yield* withLoadingModal(function* () {
    const user = yield* ensureContractKeys();
    if (!user) return failure();
    const { PdfUrl: uri } = yield* fetchPensionResponse<{ PdfUrl?: string }>({
      apiPath: ApiPaths.postQuestionnaire,
      method: 'post',
      params: buildPostQuestionnaireParams(user, policy, answers),
    });
    if (!uri) return failure();
    // The pages stay open beneath the PDF. Once they are marked as submitted, a link can close them without a
    // confirmation.
    getRoutesClosedBy(Screens.insurance).forEach(({ key }) => markFormSubmitted(key));
    const title = localeManager('iorp.iorp_questionnaire_intro_title');
    return () => {
      // A deep link that arrived during loading has been followed by now: don't open the PDF on top of its
      // screen.
      if (!isOpen(Screens.questionnaireSummary)) return;
      navigateTo(Screens.assetReader, { type: 'url', uri, title, onBackPress: close });
    };
  });
}
