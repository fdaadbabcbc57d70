import { ApiPaths } from '@/core/backend/apiPaths';
import { POST_MEDVOLA_LOADING, START_CURALIS_LOADING, START_MEDVOLA_V2_LOADING } from './actionTypes';

export const postMedvolaLoadingAction = (CodiceCliente?: string) =>
  ({
    type: POST_MEDVOLA_LOADING,
    apiParams: { apiPath: ApiPaths.medvolaSSO, method: 'get', params: { CodiceCliente } },
  }) as const;

/**
 * `insuranceNumber` is set when the request comes from the page of a policy, and missing when it comes from
 * the services.
 */
export const startMedvolaV2LoadingAction = (payload: {
  type: 'PRODUCT' | 'GUARANTEES';
  insuranceNumber?: string;
}) => ({ type: START_MEDVOLA_V2_LOADING, payload }) as const;

export const startCuralisLoadingAction = (payload: { insuranceKey: string; fromInsuranceDetail?: boolean }) =>
  ({ type: START_CURALIS_LOADING, payload }) as const;
