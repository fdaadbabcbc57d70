import * as types from './actionTypes';

interface Payment {
  /** Amount that a voucher pays, such as "50,00". */
  refund?: string;
}

interface Renewal extends Payment {
  /** True to request the price, false to renew by transfer. */
  quotation: boolean;
}

export const sendMngQuotationLoading = (payload: Renewal) =>
  ({ type: types.SEND_MNG_QUOTATION_LOADING, payload }) as const;

export const postInstallmentRequestLoading = (payload: Payment = {}) =>
  ({ type: types.POST_INSTALLMENT_LOADING, payload }) as const;

/** Reads the vouchers again after a payment that may have spent some. */
export const settleVouchersLoading = () => ({ type: types.SETTLE_VOUCHERS_LOADING }) as const;
