/*
 * Builds the actions for the parts of a policy that load separately from its detail: agency,
 * claims, documents, funds and movements. Each part has a loading, a success and an error action.
 * Where a loading action describes a request, `payload` is the policy key for the app and
 * `apiParams` is meant for the backend. Success actions carry just the loaded part, and error
 * actions carry nothing.
 */
import type { AgencyModel } from '@/access/models/agency';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from '../actionTypes';
import type { FundsRecord } from '../detail/detailRecord';
import type { DocumentRecord } from '../documents/documentRecord';
import type { InsuranceMovementsModel } from '../movements/insuranceMovements';

/**
 * The names and values of these parameters aren't checked by the compiler; they go into the
 * request as the caller made them.
 */
type Params = Record<string, unknown>;

/**
 * Has no `apiParams`, so whoever handles it must work out the request from the agency code, which
 * may be undefined.
 */
export const getInsuranceDetailAgencyLoadingAction = (agencyCode?: string) =>
  ({ type: types.GET_INSURANCE_DETAIL_AGENCY_LOADING, payload: agencyCode }) as const;

export const getInsuranceDetailAgencySuccessAction = (agency: AgencyModel) =>
  ({ type: types.GET_INSURANCE_DETAIL_AGENCY_SUCCESS, payload: agency }) as const;

export const getInsuranceDetailAgencyErrorAction = () =>
  ({ type: types.GET_INSURANCE_DETAIL_AGENCY_ERROR }) as const;

export const getInsuranceDetailAccidentsLoadingAction = (key: string) =>
  ({
    type: types.GET_INSURANCE_DETAIL_ACCIDENTS_LOADING,
    payload: key,
    apiParams: { apiPath: ApiPaths.getAccidentsByInsurance, params: { ChiavePolizza: key } },
  }) as const;

export const getInsuranceDetailAccidentsSuccessAction = (accidents: AccidentModel[]) =>
  ({ type: types.GET_INSURANCE_DETAIL_ACCIDENTS_SUCCESS, payload: accidents }) as const;

export const getInsuranceDetailAccidentsErrorAction = () =>
  ({ type: types.GET_INSURANCE_DETAIL_ACCIDENTS_ERROR }) as const;

/**
 * `key` isn't added to `params`: if the backend needs the policy key, the caller must put it there
 * too.
 */
export const getInsuranceDetailDocumentsLoading = (key: string, params: Params) =>
  ({
    type: types.GET_INSURANCE_DETAIL_DOCUMENTS_LOADING,
    payload: key,
    apiParams: { apiPath: ApiPaths.getDocumentsByInsurance, params },
  }) as const;

export const getInsuranceDetailDocumentsSuccess = (documents: DocumentRecord[]) =>
  ({ type: types.GET_INSURANCE_DETAIL_DOCUMENTS_SUCCESS, payload: documents }) as const;

export const getInsuranceDetailDocumentsError = () =>
  ({ type: types.GET_INSURANCE_DETAIL_DOCUMENTS_ERROR }) as const;

/**
 * As for the documents, `params` alone makes up the request, and `key` only identifies the policy.
 */
export const getInsuranceDetailFundsLoading = (key: string, params: Params) =>
  ({
    type: types.GET_INSURANCE_DETAIL_FUNDS_LOADING,
    payload: key,
    apiParams: { apiPath: ApiPaths.getInsuranceDetailFunds, params },
  }) as const;

export const getInsuranceDetailFundsSuccess = (funds: FundsRecord) =>
  ({ type: types.GET_INSURANCE_DETAIL_FUNDS_SUCCESS, payload: funds }) as const;

export const getInsuranceDetailFundsError = () => ({ type: types.GET_INSURANCE_DETAIL_FUNDS_ERROR }) as const;

/**
 * The types of the movements lack the `DETAIL` that the names of these functions have.
 */
export const getInsuranceDetailMovementsLoading = (key: string, params: Params) =>
  ({
    type: types.GET_INSURANCE_MOVEMENTS_LOADING,
    payload: key,
    apiParams: { apiPath: ApiPaths.getInsuranceMovements, params },
  }) as const;

export const getInsuranceDetailMovementsSuccess = (movements: InsuranceMovementsModel) =>
  ({ type: types.GET_INSURANCE_MOVEMENTS_SUCCESS, payload: movements }) as const;

export const getInsuranceDetailMovementsError = () =>
  ({ type: types.GET_INSURANCE_MOVEMENTS_ERROR }) as const;
