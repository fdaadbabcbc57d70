import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/core/analytics/analytics';
import { postEncryptLoading } from '@/core/encryption/actions';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { failure, success, withLoadingModal, type Ending } from '@/ui/modals/withLoadingModal';
import { getAdditionalInfo } from '../selectors/slice';
import type { sendMngQuotationLoading } from './actions';
import { askForPrice } from './askForPrice';
import { resumeAttempt } from './attempts';
import { findLostEvent, isForEmployee, register } from './event';
import { getWriter, notSent, sendSummaries } from './sendSummaries';
import { reloadVouchers } from './vouchers';

type Action = ReturnType<typeof sendMngQuotationLoading>;

function* renewByTransfer({ payload: { refund }, apiParams }: Action): SagaGenerator<Ending> {
  const additionalInfo = yield* select(getAdditionalInfo);
  const write = getWriter(additionalInfo);
  if (!additionalInfo || !write) return notSent();

  const { id, renew } = additionalInfo;
  yield* findLostEvent(additionalInfo);
  const attempt = resumeAttempt('renewal', additionalInfo, refund);
  if (!(yield* register(apiParams, attempt))) return failure();
  yield* reloadVouchers(attempt.refund);
  if (!(yield* sendSummaries(write, attempt, !(yield* select(isForEmployee))))) return notSent();
  // The renewal stays registered: who sends it again only wants its e-mails once more.
  attempt.accepted.delete('agency');

  const premium = renew?.annualPrize ?? '';
  yield* put(
    postEncryptLoading(id, (ID) => Analytics.insurance.onSendEmailBriefSuccess(ID, premium, premium)),
  );
  return () => {
    success()();
    // They go under the success, which links and notifications leave in ways of their own.
    closeScreens(Screens.paymentRenewal, Screens.discoverRenewal);
  };
}

/** Renews a policy by transfer, or asks for the price of its renewal. */
export function* sendMngQuotation(action: Action) {
  yield* withLoadingModal(() =>
    action.payload.quotation ? askForPrice(action.apiParams) : renewByTransfer(action),
  );
}
