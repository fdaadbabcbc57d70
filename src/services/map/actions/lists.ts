/*
 * Creates the actions that load agents, health products, nations, specializations and doctors. A
 * loading action carries its request in `apiParams`, and the result returns in one of two ways.
 * Agents, products, nations and the doctors of a facility come back through success actions.
 * Specializations and doctor names go to a callback in the payload instead, so they have no
 * success action.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from '../actionTypes';
import type { Agent, HealthProduct } from '../models/filters';
import type { FacilityDoctors } from '../state';
import { getHealthNetworkApiParams } from './getHealthNetworkApiParams';

export const getAgentsLoading = () =>
  ({ type: types.GET_AGENTS_LOADING, apiParams: { apiPath: ApiPaths.getOperatorAndAgencies } }) as const;
export const getAgentsSuccess = (agents: Agent[]) =>
  ({ type: types.GET_AGENTS_SUCCESS, payload: agents }) as const;
/**
 * Also follows a response of the wrong shape, such as an object in place of the list.
 */
export const getAgentsError = () => ({ type: types.GET_AGENTS_ERROR }) as const;

export const getHealthProductsLoading = () =>
  ({ type: types.GET_HEALTH_PRODUCTS_LOADING, apiParams: { apiPath: ApiPaths.getLumoCodes } }) as const;
export const getHealthProductsSuccess = (products: HealthProduct[]) =>
  ({ type: types.GET_HEALTH_PRODUCTS_SUCCESS, payload: products }) as const;
export const getHealthProductsError = () => ({ type: types.GET_HEALTH_PRODUCTS_ERROR }) as const;

export const getNationsListLoading = () =>
  ({
    type: types.GET_NATIONS_LIST_LOADING,
    apiParams: getHealthNetworkApiParams('getListaNazioni', 'getListaNazioniWs'),
  }) as const;
export const getNationsListSuccess = (nations: string[]) =>
  ({ type: types.GET_NATIONS_LIST_SUCCESS, payload: nations }) as const;

/** Calls `callback` with the result; never calls it when the request fails. */
export const getSpecializations = (Branca: string, callback: (specializations: string[]) => void) =>
  ({
    type: types.GET_SPECIALIZATIONS_LOADING,
    payload: { callback },
    apiParams: getHealthNetworkApiParams('getListaBranche', 'getListaBranche', { Branca }),
  }) as const;

export interface DoctorName {
  Nome: string;
  Cognome: string;
}

/**
 * Both names are optional and come last, so a search by first name alone is
 * `getDoctorsList(callback, 'Paola')`. A response without a list of doctors does not reach the
 * callback.
 */
export const getDoctorsList = (
  callback: (doctors: DoctorName[]) => void,
  NomeMedico?: string,
  CognomeMedico?: string,
) =>
  ({
    type: types.GET_DOCTORS_LIST_LOADING,
    payload: { callback },
    apiParams: getHealthNetworkApiParams('getListaMedici', 'getListaMedici', { NomeMedico, CognomeMedico }),
  }) as const;

/**
 * The code is the payload as well as a parameter, which ties the result to its facility. If "A"
 * loads and "B" then fails, the selector still finds the doctors of "A" and none for "B".
 */
export const getHealthFacilitySpecializationsDoctorsLoadingAction = (CodStruttura: string) =>
  ({
    type: types.GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_LOADING,
    payload: CodStruttura,
    apiParams: getHealthNetworkApiParams('getDettaglioMediciSottobranche', 'getDettaglioMediciSottobranche', {
      CodStruttura,
    }),
  }) as const;
export const getHealthFacilitySpecializationsDoctorsSuccessAction = (found: FacilityDoctors) =>
  ({ type: types.GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_SUCCESS, payload: found }) as const;
export const getHealthFacilitySpecializationsDoctorsErrorAction = () =>
  ({ type: types.GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_ERROR }) as const;
