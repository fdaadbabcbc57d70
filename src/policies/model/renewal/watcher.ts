import { onLeading } from '@/core/workers/takeActions';
import { POST_INSTALLMENT_LOADING, SEND_MNG_QUOTATION_LOADING } from './actionTypes';
import { forgetAttempts } from './attempts';
import { postInstallment } from './postInstallment';
import { sendMngQuotation } from './sendMngQuotation';

export function* actionWatcher() {
  // The watcher restarts after each logout.
  forgetAttempts();
  yield onLeading(SEND_MNG_QUOTATION_LOADING, sendMngQuotation);
  yield onLeading(POST_INSTALLMENT_LOADING, postInstallment);
}
