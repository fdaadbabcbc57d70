import type { SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { failure, success } from '@/ui/modals/withLoadingModal';
import type { postUserRequestLoadingAction } from '../actions/appointment';
import { sendForm } from '../sending/sendForm';
import { closeAppointment } from './closeAppointment';

/** Requests a call by the customer service. */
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
    *onSuccess() {
      closeAppointment();
    },
    showSuccess: success({
      description: localeManager('services.callMeBack.user_request_success_description'),
    }),
    showError: () => refused,
  });
}
