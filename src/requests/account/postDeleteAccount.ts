import { put, type SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { success } from '@/ui/modals/withLoadingModal';
import { type postDeleteAccountLoadingAction, postDeleteAccountSuccessAction } from '../actions/account';
import { sendForm } from '../sending/sendForm';
import { LocalRequestStatusModel } from '../statuses/requestStatus';

/**
 * Requests the deletion of the account, which is done by hand. Until then this device remembers the request.
 */
export function* postDeleteAccount({
  payload: { agencyCode = '', clientCode = '' },
  apiParams,
}: ReturnType<typeof postDeleteAccountLoadingAction>): SagaGenerator<void> {
  yield* sendForm<{ Success?: boolean }>({
    send: () => fetchOrThrow(apiParams),
    isAccepted: ({ Success }) => Success === true,
    *onSuccess() {
      const pending = new LocalRequestStatusModel('delete_account', agencyCode, undefined, clientCode);
      yield* put(postDeleteAccountSuccessAction(pending));
    },
    showSuccess: success({
      description: localeManager('profile.delete_account_success'),
      action: () => closeScreens(Screens.deleteProfile),
    }),
    loading: { title: localeManager('profile.delete_account_loading') },
  });
}
