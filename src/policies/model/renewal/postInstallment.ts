/*
 * Reports an instalment by e-mail inside a loading modal, as an attempt that a later press can
 * continue. The attempt is finished only once the e-mails are accepted, so a failure before that
 * keeps its progress.
 */
import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { success, withLoadingModal, type ShowResult } from '@/ui/modals/withLoadingModal';
import { getAdditionalInfo } from '../selectors/slice';
import { settleVouchersLoading, type postInstallmentRequestLoading } from './actions';
import { finishAttempt } from './attempts/actions';
import { resetCacheInsurance } from './resetCacheInsurance';
import { getEmailBuilder, emailFailure, sendConfirmationEmails } from './sendConfirmationEmails';
import { getStartFailure, startPayment } from './vouchers';

type Action = ReturnType<typeof postInstallmentRequestLoading>;

function* payInstalment({ payload: { refund } }: Action): SagaGenerator<ShowResult> {
  const additionalInfo = yield* select(getAdditionalInfo);
  const write = getEmailBuilder(additionalInfo);
  // Checked before `startPayment`, so that no attempt begins for e-mails that can't be written.
  if (!additionalInfo || !write) return emailFailure();

  const attempt = yield* startPayment('instalment', additionalInfo, refund);
  if (!attempt) return yield* getStartFailure('instalment', additionalInfo);
  if (!(yield* sendConfirmationEmails(write, attempt))) return emailFailure();
  yield* put(finishAttempt(attempt.id));
  // Asks the attempt, not the payload: a retry may carry on with a voucher from an earlier press.
  if (attempt.refund) yield* put(settleVouchersLoading());
  yield* resetCacheInsurance(additionalInfo.id);
  return success();
}

/** Sends the e-mails about an instalment that is paid by transfer. The agency always gets one. */
export function* postInstallment(action: Action) {
  yield* withLoadingModal(function* () {
    try {
      return yield* payInstalment(action);
    } catch {
      // Thrown errors end in the same modal as rejected e-mails.
      return emailFailure();
    }
  });
}
