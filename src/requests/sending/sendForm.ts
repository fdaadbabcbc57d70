import type { SagaGenerator } from 'typed-redux-saga';
import { cancelPendingNavigation } from '@/core/navigation/loadingModal';
import { getTopRoute } from '@/core/navigation/navigator';
import { markFormSubmitted } from '@/core/navigation/unsavedForms';
import type { LoadingModalParams } from '@/ui/modals/params';
import { type ShowResult, failure, withLoadingModal } from '@/ui/modals/withLoadingModal';

export interface SendFormOptions<Answer> {
  /** The one call by which the backend accepts the form, or doesn't. */
  send: () => SagaGenerator<Answer>;
  isAccepted: (answer: Answer) => boolean;
  /** What else is to be done with an accepted form. Its failure is no failure of the form. */
  onSuccess?: (answer: Answer) => SagaGenerator<void>;
  showSuccess: ShowResult;
  /** The answer may say why; there is none when the call failed. */
  showError?: (answer?: Answer) => ShowResult;
  /** What the customer reads while he waits. */
  loading?: LoadingModalParams;
}

/** Sends what a customer has filled in and waits for. Bound with `onLeading`, a second press does nothing. */
export function* sendForm<Answer>({
  send,
  isAccepted,
  onSuccess,
  showSuccess,
  showError = () => failure(),
  loading,
}: SendFormOptions<Answer>): SagaGenerator<void> {
  const form = getTopRoute()?.key;
  const refuse = (answer?: Answer) => {
    cancelPendingNavigation();
    return showError(answer);
  };

  yield* withLoadingModal(function* () {
    let answer: Answer;
    try {
      answer = yield* send();
      if (!isAccepted(answer)) return refuse(answer);
    } catch {
      return refuse();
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
