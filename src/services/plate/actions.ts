import { ApiPaths } from '@/core/backend/apiPaths';
import { GET_VERIFY_PLATE_INSURANCE_LOADING } from './actionTypes';

export const getVerifyPlateInsuranceLoadingAction = (Targa: string) =>
  ({
    type: GET_VERIFY_PLATE_INSURANCE_LOADING,
    apiParams: { apiPath: ApiPaths.verifyPlateCoverage, method: 'get', params: { Targa } },
  }) as const;
