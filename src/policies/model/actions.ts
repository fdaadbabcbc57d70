/*
 * Builds the plain actions that start loading the customer's policies and claims, each with its
 * backend path in `apiParams`. The policy lists share one endpoint and differ in `StatoPolizze`.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import {
  GET_ACCIDENTS_BY_USER_LOADING,
  GET_INSURANCES_ARCHIVE_LOADING,
  GET_INSURANCES_LOADING,
  GET_INSURANCES_TO_PURCHASE_LOADING,
} from './actionTypes';

const policiesInState = (StatoPolizze: 'V' | 'A' | 'P') => ({
  apiPath: ApiPaths.getInsurancesList,
  params: { StatoPolizze },
});

/**
 * `inForce` picks the type and the state together: 'V' by default, 'A' for false.
 */
export const getInsurancesLoadingAction = (inForce = true) =>
  ({
    type: inForce ? GET_INSURANCES_LOADING : GET_INSURANCES_ARCHIVE_LOADING,
    payload: inForce,
    apiParams: policiesInState(inForce ? 'V' : 'A'),
  }) as const;

export const getInsurancesToPurchaseLoading = () =>
  ({ type: GET_INSURANCES_TO_PURCHASE_LOADING, apiParams: policiesInState('P') }) as const;

export const getAccidentsByUserLoadingAction = () =>
  ({ type: GET_ACCIDENTS_BY_USER_LOADING, apiParams: { apiPath: ApiPaths.getAccidentsByClient } }) as const;
