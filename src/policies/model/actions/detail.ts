import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from '../actionTypes';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { FORCE_REFRESH } from './forceRefresh';

/** Without `isActive` the policy counts as in force. `updatedName` makes the load bypass the cache. */
export const getInsuranceDetailLoadingAction = (key: string, isActive?: boolean, updatedName?: string) =>
  ({
    type: types.GET_INSURANCE_DETAIL_LOADING,
    payload: { key, isActive, updatedName },
    apiParams: { apiPath: ApiPaths.getInsuranceDetail, params: { ChiavePolizza: key } },
  }) as const;

export const getInsuranceDetailSuccessAction = (detail: InsuranceDetailModel) =>
  ({ type: types.GET_INSURANCE_DETAIL_SUCCESS, payload: detail }) as const;

export const getInsuranceDetailErrorAction = () => ({ type: types.GET_INSURANCE_DETAIL_ERROR }) as const;

/** Cancels loading this policy. Other policies aren't affected. */
export const cancelInsuranceDetail = (key: string) =>
  ({ type: types.GET_INSURANCE_DETAIL_CANCEL, payload: key }) as const;

export const getInsuranceDetailRefreshLoadingAction = (key: string) =>
  ({
    type: types.GET_INSURANCE_DETAIL_REFRESH_LOADING,
    payload: { key },
    apiParams: { apiPath: ApiPaths.getInsuranceDetail, params: { ...FORCE_REFRESH, ChiavePolizza: key } },
  }) as const;

export const getInsuranceDetailRefreshSuccessAction = (detail: InsuranceDetailModel) =>
  ({ type: types.GET_INSURANCE_DETAIL_REFRESH_SUCCESS, payload: detail }) as const;

export const getInsuranceDetailRefreshErrorAction = () =>
  ({ type: types.GET_INSURANCE_DETAIL_REFRESH_ERROR }) as const;

/** Remembers that the customer has seen the reminder of a suspension that ends soon. */
export const setLastSeenSuspensionExpiryDateAction = () =>
  ({ type: types.SET_LAST_SEEN_SUSPENSION_EXPIRY_DATE }) as const;
