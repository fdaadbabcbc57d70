import type { SagaGenerator } from 'typed-redux-saga';
import { cancelPendingNavigation } from '@/core/navigation/loadingModal';
import { getTopRoute } from '@/core/navigation/navigator';
import { markFormSubmitted } from '@/core/navigation/unsavedForms';
import type { LoadingModalParams } from '@/ui/modals/params';
import { type ShowResult, failure, withLoadingModal } from '@/ui/modals/withLoadingModal';

export interface SendFormOptions<Response> {
  /** The call by which the backend accepts or rejects the form. */
  send: () => SagaGenerator<Response>;
  isAccepted: (response: Response) => boolean;
  /** Runs after the form was accepted. If it throws, the form still counts as sent. */
  onSuccess?: (response: Response) => SagaGenerator<void>;
  showSuccess: ShowResult;
  /** `response` is undefined if the call itself failed with an `error`. */
  showError?: (response?: Response, error?: unknown) => ShowResult;
  loading?: LoadingModalParams;
}

/**
 * Sends a form behind the loading modal. Bind its worker with `onLeading`, so that a second press does
 * nothing.
 */
export function* sendForm<Response>({
  send,
  isAccepted,
  onSuccess,
  showSuccess,
  showError = () => failure(),
  loading,
}: SendFormOptions<Response>): SagaGenerator<void> {
  const form = getTopRoute()?.key;
  const handleError = (response?: Response, error?: unknown) => {
    cancelPendingNavigation();
    return showError(response, error);
  };

  yield* withLoadingModal(function* () {
    let response: Response;
    try {
      response = yield* send();
      if (!isAccepted(response)) return handleError(response);
    } catch (error) {
      return handleError(undefined, error);
    }
    markFormSubmitted(form);
    try {
      if (onSuccess) yield* onSuccess(response);
    } catch (error) {
      if (__DEV__) console.warn('What follows an accepted form crashed', String(error));
    }
    return showSuccess;
  }, loading);
}
