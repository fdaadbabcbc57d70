import { put, type SagaGenerator } from 'typed-redux-saga';
import { mayHaveArrived } from '@/core/backend/httpClient';
import { postEncryptLoading } from '@/core/encryption/actions';
import { closeScreens } from '@/core/navigation/navigator';
import type { ScreenName } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { sendForm } from '@/requests/sending/sendForm';
import { failure, success } from '@/ui/modals/withLoadingModal';

interface Order {
  /** Closed after success, so that the order can't be sent twice. */
  screen: ScreenName;
  policyKey: string;
  send: () => SagaGenerator<{ Success?: boolean }>;
  log: (encryptedKey: string) => void;
}

/** Sends an order for a cash account, with the loading and result modals. */
export const sendOrder = ({ screen, policyKey, send, log }: Order) =>
  sendForm({
    send,
    isAccepted: ({ Success }) => Success === true,
    *onSuccess() {
      closeScreens(screen);
      yield* put(postEncryptLoading(policyKey, log));
    },
    showSuccess: success(),
    showError(response, error) {
      const isRefused = response?.Success === false || !mayHaveArrived(error);
      if (isRefused) return failure();
      return failure({
        title: localeManager('insurances.orderMayHaveArrived'),
        description: localeManager('insurances.askBeforeSendingAgain'),
        agencyButton: true,
      });
    },
  });
