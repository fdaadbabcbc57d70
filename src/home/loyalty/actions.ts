import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from './actionTypes';
import type { AdModel } from './models/ad';
import type { LoyaltiesStatus } from './models/loyaltiesStatuses';
import type { LoyaltyCatalogPointsModel } from './models/loyaltyCatalogPoints';
import type { LoyaltyInstantWinModel } from './models/loyaltyInstantWin';
import type { LoyaltySsoInfoModel } from './models/loyaltySsoInfo';
import type { LoyaltyPart } from './state';

export const setJakalaStatusValueAction = (status: LoyaltiesStatus) =>
  ({ type: types.SET_JAKALA_STATUS_VALUE, payload: status }) as const;

export const getJakalaSSOInfoLoadingAction = () =>
  ({ type: types.GET_JAKALA_SSO_INFO_LOADING, apiParams: { apiPath: ApiPaths.getJakalaSSOInfo } }) as const;

export const getJakalaSSOInfoSuccessAction = (ssoInfo: LoyaltySsoInfoModel) =>
  ({ type: types.GET_JAKALA_SSO_INFO_SUCCESS, payload: ssoInfo }) as const;

export const getJakalaSSOInfoErrorAction = () => ({ type: types.GET_JAKALA_SSO_INFO_ERROR }) as const;

export const getJakalaSaldoPuntiLoadingAction = () =>
  ({ type: types.GET_JAKALA_SALDO_PUNTI_LOADING, apiParams: { apiPath: ApiPaths.getJakalaPoints } }) as const;

export const getJakalaSaldoPuntiSuccessAction = (points: LoyaltyCatalogPointsModel) =>
  ({ type: types.GET_JAKALA_SALDO_PUNTI_SUCCESS, payload: points }) as const;

export const getJakalaSaldoPuntiErrorAction = () => ({ type: types.GET_JAKALA_SALDO_PUNTI_ERROR }) as const;

export const getJakalaInstantWinLoadingAction = (isActive: boolean) =>
  ({
    type: types.GET_JAKALA_INSTANT_WIN_LOADING,
    apiParams: { apiPath: ApiPaths.getJakalaInstantWin, method: 'post', params: { isActive } },
  }) as const;

export const getJakalaInstantWinSuccessAction = (contests: LoyaltyInstantWinModel[]) =>
  ({ type: types.GET_JAKALA_INSTANT_WIN_SUCCESS, payload: contests }) as const;

export const getJakalaInstantWinErrorAction = () => ({ type: types.GET_JAKALA_INSTANT_WIN_ERROR }) as const;

/** The programme has no such part for the customer. */
export const resetJakalaLoadingAction = (part: LoyaltyPart) =>
  ({ type: types.RESET_JAKALA_LOADING, payload: part }) as const;

export const getAdsStatusLoadingAction = () =>
  ({ type: types.GET_ADS_STATUS_LOADING, apiParams: { apiPath: ApiPaths.getAdsStatus } }) as const;

export const getAdsStatusSuccessAction = (ads: AdModel[]) =>
  ({ type: types.GET_ADS_STATUS_SUCCESS, payload: ads }) as const;

/** Marks the announcement as seen. */
export const setAdStatusByCodeLoadingAction = (CodiceAnnuncio: string) =>
  ({
    type: types.SET_AD_STATUS_BY_CODE_LOADING,
    payload: CodiceAnnuncio,
    apiParams: { apiPath: ApiPaths.setAdStatusByCode, method: 'post', params: { CodiceAnnuncio } },
  }) as const;

export const setAdStatusByCodeSuccessAction = () => ({ type: types.SET_AD_STATUS_BY_CODE_SUCCESS }) as const;

export const setAdsErrorAction = (message?: string) =>
  ({ type: types.SET_ADS_ERROR, payload: message }) as const;
