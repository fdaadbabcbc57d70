import { ApiPaths } from '@/core/backend/apiPaths';
import {
  GET_VERIFY_PLATE_INSURANCE_LOADING,
  POST_MEDVOLA_LOADING,
  POST_MEDVOLA_SUCCESS,
  START_CURALIS_ERROR,
  START_CURALIS_LOADING,
  START_CURALIS_SUCCESS,
  START_MEDVOLA_V2_LOADING,
  START_MEDVOLA_V2_SUCCESS,
} from '../actionTypes';

export const getVerifyPlateInsuranceLoadingAction = (Targa: string) =>
  ({
    type: GET_VERIFY_PLATE_INSURANCE_LOADING,
    apiParams: { apiPath: ApiPaths.verifyPlateCoverage, method: 'get', params: { Targa } },
  }) as const;

export const postMedvolaLoadingAction = (CodiceCliente?: string) =>
  ({
    type: POST_MEDVOLA_LOADING,
    apiParams: { apiPath: ApiPaths.medvolaSSO, method: 'get', params: { CodiceCliente } },
  }) as const;

export const postMedvolaSuccessAction = () => ({ type: POST_MEDVOLA_SUCCESS }) as const;

export const startMedvolaV2LoadingAction = (payload: {
  type: 'PRODUCT' | 'GUARANTEES';
  fromInsuranceDetail?: boolean;
}) => ({ type: START_MEDVOLA_V2_LOADING, payload }) as const;

export const startMedvolaV2SuccessAction = () => ({ type: START_MEDVOLA_V2_SUCCESS }) as const;

export const startCuralisLoadingAction = (payload: { insuranceKey?: string } = {}) =>
  ({ type: START_CURALIS_LOADING, payload }) as const;

export const startCuralisSuccessAction = () => ({ type: START_CURALIS_SUCCESS }) as const;
export const startCuralisErrorAction = () => ({ type: START_CURALIS_ERROR }) as const;
