import { put } from 'typed-redux-saga';
import type { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { GET_USER_BY_CODE_USER_SUCCESS } from '@/access/actionTypes';
import { onEvery, onLatest, onLeading } from '@/core/workers/takeActions';
import { POST_INSTALLMENT_LOADING, SEND_MNG_QUOTATION_LOADING, SETTLE_VOUCHERS_LOADING } from './actionTypes';
import { keepAttemptsOf } from './attempts/actions';
import { postInstallment } from './postInstallment';
import { sendMngQuotation } from './sendMngQuotation';
import { settleVouchers } from './vouchers';

function* startCustomer({ payload: { clientCode } }: ReturnType<typeof getUserByUserCodeSuccessAction>) {
  yield* put(keepAttemptsOf(clientCode));
}

export function* actionWatcher() {
  yield onEvery(GET_USER_BY_CODE_USER_SUCCESS, startCustomer);
  yield onLeading(SEND_MNG_QUOTATION_LOADING, sendMngQuotation);
  yield onLeading(POST_INSTALLMENT_LOADING, postInstallment);
  yield onLatest(SETTLE_VOUCHERS_LOADING, settleVouchers);
}
