import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/core/analytics/analytics';
import { postEncryptLoading } from '@/core/encryption/actions';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { failure, success, withLoadingModal, type ShowResult } from '@/ui/modals/withLoadingModal';
import { getAdditionalInfo } from '../selectors/slice';
import { requestQuotation } from './requestQuotation';
import { settleVouchersLoading, type sendMngQuotationLoading } from './actions';
import { finishAttempt } from './attempts/actions';
import { isForEmployee, register } from './event';
import { getEmailBuilder, emailFailure, sendConfirmationEmails } from './sendConfirmationEmails';
import { getStartFailure, startPayment } from './vouchers';

function* renewByTransfer(refund?: string): SagaGenerator<ShowResult> {
  const additionalInfo = yield* select(getAdditionalInfo);
  const write = getEmailBuilder(additionalInfo);
  if (!additionalInfo || !write) return emailFailure();

  const { id, renew } = additionalInfo;
  const attempt = yield* startPayment('renewal', additionalInfo, refund);
  if (!attempt) return yield* getStartFailure('renewal', additionalInfo);
  if (!(yield* register(additionalInfo, attempt))) return failure();
  if (attempt.refund) yield* put(settleVouchersLoading());
  if (!(yield* sendConfirmationEmails(write, attempt, !(yield* select(isForEmployee)))))
    return emailFailure();
  yield* put(finishAttempt(attempt.id));

  const premium = renew?.annualPrize ?? '';
  yield* put(
    postEncryptLoading(id, (ID) => Analytics.insurance.onSendEmailBriefSuccess(ID, premium, premium)),
  );
  return () => {
    success()();
    // Closed below the success modal, because links and notifications can close that modal in other ways.
    closeScreens(Screens.paymentRenewal, Screens.discoverRenewal);
  };
}

/** Renews a policy by transfer, or requests the price of its renewal. */
export function* sendMngQuotation({ payload }: ReturnType<typeof sendMngQuotationLoading>) {
  yield* withLoadingModal(() => (payload.quotation ? requestQuotation() : renewByTransfer(payload.refund)));
}
