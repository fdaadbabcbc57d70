import { createSelector } from 'reselect';
import { idle, type LoadState } from '@/core/loadState';
import { getPensionFunds, isStaticIorpProduct, type IorpFund } from '../pension/funds';
import { getDetailFundsSlice, getInsuranceDetail } from './slice';

/** Funds of the open policy, if it is a pension. */
export const getDetailIORPFunds = createSelector(
  [getInsuranceDetail, getDetailFundsSlice],
  ({ data: policy }, { loading, error, data }): LoadState<IorpFund[]> => {
    const product = policy?.iorpProduct;
    if (!product) return idle;
    const isKnown = isStaticIorpProduct(product) || (data && !loading && !error);
    return isKnown ? { ...idle, data: getPensionFunds(product, data) } : { loading, error };
  },
);
