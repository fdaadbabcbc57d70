import { GET_USER_BY_CODE_USER_SUCCESS } from '@/access/actionTypes';
import { onEvery, onLatest, onLeading } from '@/core/workers/takeActions';
import { POST_INSTALLMENT_LOADING, SEND_MNG_QUOTATION_LOADING, SETTLE_VOUCHERS_LOADING } from './actionTypes';
import { postInstallment } from './postInstallment';
import { sendMngQuotation } from './sendMngQuotation';
import { settleAfterLogin, settleVouchers } from './vouchers';

export function* actionWatcher() {
  yield onEvery(GET_USER_BY_CODE_USER_SUCCESS, settleAfterLogin);
  yield onLeading(SEND_MNG_QUOTATION_LOADING, sendMngQuotation);
  yield onLeading(POST_INSTALLMENT_LOADING, postInstallment);
  yield onLatest(SETTLE_VOUCHERS_LOADING, settleVouchers);
}
