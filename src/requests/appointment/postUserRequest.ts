import type { SagaGenerator } from 'typed-redux-saga';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { isRequired } from '@/core/validators/isRequired';
import { failure, success } from '@/ui/modals/withLoadingModal';
import type { postUserRequestLoadingAction } from '../actions/appointment';
import { sendForm } from '../sending/sendForm';
import { closeAppointment } from './closeAppointment';
import { getUserRequestParams } from './userRequestParams';

/** Requests a call by the customer service. */
export function* postUserRequest({
  payload: briefing,
}: ReturnType<typeof postUserRequestLoadingAction>): SagaGenerator<void> {
  yield* sendForm<{ esito?: string }>({
    *send() {
      const user = (yield* ensureContractKeys()) ?? isRequired('user');
      return yield* fetchOrThrow(
        {
          apiPath: ApiPaths.postUserRequest,
          method: 'post',
          removeDefault: true,
          params: getUserRequestParams(user, briefing),
        },
        { auth: false },
      );
    },
    isAccepted: ({ esito }) => esito === 'OK',
    *onSuccess() {
      closeAppointment();
    },
    showSuccess: success({
      description: localeManager('services.callMeBack.user_request_success_description'),
    }),
    showError: () => failure({ title: localeManager('services.callMeBack.user_request_error_description') }),
  });
}
