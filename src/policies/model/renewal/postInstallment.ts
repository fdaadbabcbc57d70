import { select, type SagaGenerator } from 'typed-redux-saga';
import { success, withLoadingModal, type ShowResult } from '@/ui/modals/withLoadingModal';
import { getAdditionalInfo } from '../selectors/slice';
import type { postInstallmentRequestLoading } from './actions';
import { endAttempt, resumeAttempt } from './attempts';
import { resetCacheInsurance } from './resetCacheInsurance';
import { getEmailBuilder, emailFailure, sendConfirmationEmails } from './sendConfirmationEmails';
import { reloadVouchers } from './vouchers';

type Action = ReturnType<typeof postInstallmentRequestLoading>;

function* payInstalment({ payload: { refund } }: Action): SagaGenerator<ShowResult> {
  const additionalInfo = yield* select(getAdditionalInfo);
  const write = getEmailBuilder(additionalInfo);
  if (!additionalInfo || !write) return emailFailure();

  const attempt = resumeAttempt('instalment', additionalInfo, refund);
  if (!(yield* sendConfirmationEmails(write, attempt))) return emailFailure();
  endAttempt('instalment', additionalInfo);
  yield* reloadVouchers(attempt.refund);
  yield* resetCacheInsurance(additionalInfo.id);
  return success();
}

/** Sends the e-mails about an instalment that is paid by transfer. For employees the agency gets one, too. */
export function* postInstallment(action: Action) {
  yield* withLoadingModal(function* () {
    try {
      return yield* payInstalment(action);
    } catch {
      return emailFailure();
    }
  });
}
