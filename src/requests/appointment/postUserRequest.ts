import type { SagaGenerator } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { localeManager } from '@/core/texts/localeManager';
import { failure } from '@/ui/modals/withLoadingModal';
import type { postUserRequestLoadingAction } from '../actions/appointment';
import { sendForm } from '../sending/sendForm';
import { appointmentSent } from './appointmentSent';

/** Asks the customer service to call back. */
export function* postUserRequest({
  apiParams,
}: ReturnType<typeof postUserRequestLoadingAction>): SagaGenerator<void> {
  const refused = failure({ title: localeManager('services.callMeBack.user_request_error_description') });
  if (!apiParams.params) {
    refused();
    return;
  }
  yield* sendForm<{ esito?: string }>({
    send: () => fetchAnswer(apiParams, { auth: false }),
    isAccepted: ({ esito }) => esito === 'OK',
    accepted: appointmentSent({
      description: localeManager('services.callMeBack.user_request_success_description'),
    }),
    refused: () => refused,
  });
}
