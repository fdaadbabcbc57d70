import { put } from 'typed-redux-saga';
import { postEncryptLoading } from '@/core/encryption/actions';
import { closeScreens } from '@/core/navigation/navigator';
import type { ScreenName } from '@/core/navigation/screens';
import { sendForm, type SendFormOptions } from '@/requests/sending/sendForm';
import { success } from '@/ui/modals/withLoadingModal';

interface Response {
  Success?: boolean;
}

interface Order extends Pick<SendFormOptions<Response>, 'send' | 'showError'> {
  /** Closed after success, so that the order can't be sent twice. */
  screen: ScreenName;
  policyKey: string;
  log: (encryptedKey: string) => void;
}

/** Sends an order for a cash account, with the loading and result modals. */
export const sendOrder = ({ screen, policyKey, log, ...form }: Order) =>
  sendForm({
    ...form,
    isAccepted: ({ Success }) => Success === true,
    *onSuccess() {
      closeScreens(screen);
      yield* put(postEncryptLoading(policyKey, log));
    },
    showSuccess: success(),
  });
