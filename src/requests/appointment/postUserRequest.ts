import type { SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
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
    send: () => fetchOrThrow(apiParams, { auth: false }),
    isAccepted: ({ esito }) => esito === 'OK',
    showSuccess: appointmentSent({
      description: localeManager('services.callMeBack.user_request_success_description'),
    }),
    showError: () => refused,
  });
}
