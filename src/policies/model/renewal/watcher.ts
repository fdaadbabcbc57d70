import { put, select } from 'typed-redux-saga';
import { GET_USER_BY_CODE_USER_SUCCESS } from '@/access/actionTypes';
import { onEvery, onLatest, onLeading } from '@/core/workers/takeActions';
import { areVouchersOutdated } from '../selectors/slice';
import { POST_INSTALLMENT_LOADING, SEND_MNG_QUOTATION_LOADING, SETTLE_VOUCHERS_LOADING } from './actionTypes';
import { settleVouchersLoading } from './actions';
import { postInstallment } from './postInstallment';
import { sendMngQuotation } from './sendMngQuotation';
import { settleOnceLoaded } from './vouchers';

/** The sooner the vouchers are read, the surer they show whether a payment without a response was accepted. */
function* settleAfterLogin() {
  if (yield* select(areVouchersOutdated)) yield* put(settleVouchersLoading());
}

export function* actionWatcher() {
  yield onEvery(GET_USER_BY_CODE_USER_SUCCESS, settleAfterLogin);
  yield onLeading(SEND_MNG_QUOTATION_LOADING, sendMngQuotation);
  yield onLeading(POST_INSTALLMENT_LOADING, postInstallment);
  yield onLatest(SETTLE_VOUCHERS_LOADING, settleOnceLoaded);
}
