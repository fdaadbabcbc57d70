import { ApiPaths } from '@/core/backend/apiPaths';
import { clock } from '@/core/clock';
import {
  GET_AGENCY_BY_CODE_LOADING,
  GET_AGENCY_BY_CODE_SUCCESS,
  GET_AGENCY_DETAIL_BY_CODE_ERROR,
  GET_AGENCY_DETAIL_BY_CODE_LOADING,
  GET_AGENCY_DETAIL_BY_CODE_SUCCESS,
  GET_AGENCY_FOR_INSURANCE_ERROR,
} from '../actionTypes';
import type { AgencyModel } from '../models/agency';

/** The customer's own agency, with its opening hours. */
export const getAgencyByCodeLoadigAction = (agencyCode?: string) =>
  ({
    type: GET_AGENCY_BY_CODE_LOADING,
    apiParams: { apiPath: ApiPaths.getAgencyByCRMCode, params: { CodiceAgenzia: agencyCode } },
  }) as const;

export const getAgencyByCodeSuccessAction = (agency: AgencyModel) =>
  ({ type: GET_AGENCY_BY_CODE_SUCCESS, payload: agency }) as const;

export const getAgencyForInsuranceError = () => ({ type: GET_AGENCY_FOR_INSURANCE_ERROR }) as const;

export const getAgencyDetailByCodeLoadigAction = (agencyCode?: string) =>
  ({
    type: GET_AGENCY_DETAIL_BY_CODE_LOADING,
    apiParams: {
      apiPath: ApiPaths.getAgencyDetailByCode,
      params: { CodiceAgenzia: agencyCode, Data: new Date(clock.now()).toISOString() },
    },
  }) as const;

export const getAgencyDetailByCodeSuccessAction = (openingHours?: string) =>
  ({ type: GET_AGENCY_DETAIL_BY_CODE_SUCCESS, payload: openingHours }) as const;

export const getAgencyDetailByCodeErrorAction = (message: string) =>
  ({ type: GET_AGENCY_DETAIL_BY_CODE_ERROR, payload: message }) as const;
