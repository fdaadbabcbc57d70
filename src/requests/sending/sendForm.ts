import type { SagaGenerator } from 'typed-redux-saga';
import { cancelPendingNavigation } from '@/core/navigation/loadingModal';
import { getTopRoute } from '@/core/navigation/navigator';
import { markFormSubmitted } from '@/core/navigation/unsavedForms';
import type { LoadingModalParams } from '@/ui/modals/params';
import { type ShowResult, failure, withLoadingModal } from '@/ui/modals/withLoadingModal';

export interface SendFormOptions<Answer> {
  /** The call by which the backend accepts or rejects the form. */
  send: () => SagaGenerator<Answer>;
  isAccepted: (answer: Answer) => boolean;
  /** Runs after the form was accepted. If it throws, the form still counts as sent. */
  onSuccess?: (answer: Answer) => SagaGenerator<void>;
  showSuccess: ShowResult;
  /** `answer` is undefined if the call itself failed. */
  showError?: (answer?: Answer) => ShowResult;
  loading?: LoadingModalParams;
}

/**
 * Sends a form behind the loading modal. Bind its worker with `onLeading`, so that a second press does
 * nothing.
 */
export function* sendForm<Answer>({
  send,
  isAccepted,
  onSuccess,
  showSuccess,
  showError = () => failure(),
  loading,
}: SendFormOptions<Answer>): SagaGenerator<void> {
  const form = getTopRoute()?.key;
  const handleError = (answer?: Answer) => {
    cancelPendingNavigation();
    return showError(answer);
  };

  yield* withLoadingModal(function* () {
    let answer: Answer;
    try {
      answer = yield* send();
      if (!isAccepted(answer)) return handleError(answer);
    } catch {
      return handleError();
    }
    markFormSubmitted(form);
    try {
      if (onSuccess) yield* onSuccess(answer);
    } catch (error) {
      if (__DEV__) console.warn('What follows an accepted form crashed', String(error));
    }
    return showSuccess;
  }, loading);
}
