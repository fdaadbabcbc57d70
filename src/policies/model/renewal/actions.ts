import { ApiPaths } from '@/core/backend/apiPaths';
import type { RootState } from '@/core/state';
import type { Voucher } from '../pressedButton/requests/installment';
import { getAdditionalInfo } from '../selectors/slice';
import * as types from './actionTypes';

interface Renewal extends Voucher {
  /** Asks for the price; otherwise the customer renews by transfer. */
  quotation: boolean;
}

export const sendMngQuotationLoading = (state: RootState, payload: Renewal) =>
  ({
    type: types.SEND_MNG_QUOTATION_LOADING,
    payload,
    apiParams: {
      apiPath: ApiPaths.sendMngQuotation,
      method: 'post',
      params: getAdditionalInfo(state)?.requests?.renew?.(payload.refund),
    },
  }) as const;

export const postInstallmentRequestLoading = (payload?: Voucher) =>
  ({ type: types.POST_INSTALLMENT_LOADING, payload }) as const;
