import { ApiPaths } from '@/core/backend/apiPaths';
import { GET_ADS_STATUS_LOADING, GET_JAKALA_SSO_INFO_LOADING, SET_JAKALA_STATUS_VALUE } from './actionTypes';
import type { LoyaltiesStatus } from './models/loyaltiesStatuses';

export const setJakalaStatusValueAction = (status: LoyaltiesStatus) =>
  ({ type: SET_JAKALA_STATUS_VALUE, payload: status }) as const;

export const getJakalaSSOInfoLoadingAction = () =>
  ({ type: GET_JAKALA_SSO_INFO_LOADING, apiParams: { apiPath: ApiPaths.getJakalaSSOInfo } }) as const;

export const getAdsStatusLoadingAction = () =>
  ({ type: GET_ADS_STATUS_LOADING, apiParams: { apiPath: ApiPaths.getAdsStatus } }) as const;
