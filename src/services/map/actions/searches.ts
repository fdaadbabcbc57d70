/*
 * Creates a loading, success and error action for each search on the map. The payload of the
 * loading action identifies the search, while `apiParams` describes the request. Car shops and
 * agencies are identified by their point, liquidation centers and health facilities by the filter,
 * and the agency of an agent by that agent. Identity means the object itself: a copy with equal
 * values is another search, so pass on the same object when a result must be recognised.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import * as types from '../actionTypes';
import type { Agent, HealthFacilitiesFilter, LiquidationCentersFilter } from '../models/filters';
import type { Coordinates, SearchResult } from '../models/serviceMapItem';
import { getHealthNetworkApiParams } from './getHealthNetworkApiParams';

/**
 * For `{ lat: 45, lng: 9.2 }` it gives `Latitude: 45`, `Longitude: 9.2` and the two fixed deltas.
 * The search for health facilities sends its point under other names and without deltas, so it
 * does not use this.
 */
const around = ({ lat, lng }: Coordinates) => ({
  Latitude: lat,
  Longitude: lng,
  DeltaLatitude: 0.6,
  DeltaLongitude: 0.6,
});

/*
 * The payload of a search action becomes the `queryKey` of its result. `isAroundCustomer` tells whether `point`
 * is the customer's position.
 */

export const getCartoolsLoading = (point: Coordinates, isAroundCustomer = false) =>
  ({
    type: types.GET_CARTOOLS_LOADING,
    payload: point,
    isAroundCustomer,
    apiParams: { apiPath: ApiPaths.getCartoolsByCoords, params: around(point) },
  }) as const;
export const getCartoolsSuccess = (result: SearchResult) =>
  ({ type: types.GET_CARTOOLS_SUCCESS, payload: result }) as const;
/**
 * Unlike the other errors here, it can carry the point of the failed search; without one the
 * payload is undefined.
 */
export const getCartoolsError = (point?: object) =>
  ({ type: types.GET_CARTOOLS_ERROR, payload: point }) as const;

/**
 * The filter is the payload, not the point, so the same point with another filter is another
 * search. `isAroundCustomer` stays outside the payload and thus out of the `queryKey`.
 */
export const getCLDByCoordsLoading = (
  point: Coordinates,
  filter: LiquidationCentersFilter,
  isAroundCustomer = false,
) =>
  ({
    type: types.GET_CLD_BY_COORDS_LOADING,
    payload: filter,
    isAroundCustomer,
    apiParams: { apiPath: ApiPaths.getCLDByCoords, params: around(point) },
  }) as const;
export const getCLDByCoordsSuccess = (result: SearchResult) =>
  ({ type: types.GET_CLD_BY_COORDS_SUCCESS, payload: result }) as const;
export const getCLDByCoordsError = () => ({ type: types.GET_CLD_BY_COORDS_ERROR }) as const;

/**
 * Searches by agency code and not by point, so there is no `isAroundCustomer`. The filter
 * identifies this search too.
 */
export const getCLDByAgencyLoading = (CodiceAgenzia: string, filter: LiquidationCentersFilter) =>
  ({
    type: types.GET_CLD_BY_AGENCY_LOADING,
    payload: filter,
    apiParams: { apiPath: ApiPaths.getCLDByAgency, params: { CodiceAgenzia } },
  }) as const;
export const getCLDByAgencySuccess = (result: SearchResult) =>
  ({ type: types.GET_CLD_BY_AGENCY_SUCCESS, payload: result }) as const;
export const getCLDByAgencyError = () => ({ type: types.GET_CLD_BY_AGENCY_ERROR }) as const;

/**
 * The criteria are copied into the request, while `filter` itself stays the payload, so that its
 * identity survives. Criteria that are not filled in are undefined.
 */
export const getHealthFacilitiesLoading = ({ lat, lng }: Coordinates, filter: HealthFacilitiesFilter) =>
  ({
    type: types.GET_HEALTH_FACILITIES_LOADING,
    payload: filter,
    apiParams: getHealthNetworkApiParams('getStrutture', 'getStrutture', {
      Latitudine: lat,
      Longitudine: lng,
      CodProdotto: filter.product.type,
      NomeMedico: filter.doctorName,
      CognomeMedico: filter.doctorSurname,
      Branca: filter.doctorSpecialization,
      Prestazione: filter.examName,
      Indirizzo: filter.locationString,
    }),
  }) as const;
/**
 * Storing the facilities does not yet end the loading state of their map; `setSearchServices`
 * does, when it brings the markers.
 */
export const getHealthFacilitiesSuccess = (result: SearchResult) =>
  ({ type: types.GET_HEALTH_FACILITIES_SUCCESS, payload: result }) as const;
export const getHealthFacilitiesError = () => ({ type: types.GET_HEALTH_FACILITIES_ERROR }) as const;

/**
 * Sends the nation alone. The doctor, exam and place in the filter do not narrow the request, yet
 * the filter still identifies the search.
 */
export const getForeignHealthLoading = (Nazione: string, filter: HealthFacilitiesFilter) =>
  ({
    type: types.GET_FOREIGN_HEALTH_LOADING,
    payload: filter,
    apiParams: getHealthNetworkApiParams('getStruttureEstere', 'getStruttureEstereWs', { Nazione }),
  }) as const;
export const getForeignHealthSuccess = (result: SearchResult) =>
  ({ type: types.GET_FOREIGN_HEALTH_SUCCESS, payload: result }) as const;
export const getForeignHealthError = () => ({ type: types.GET_FOREIGN_HEALTH_ERROR }) as const;

/**
 * With `isAroundCustomer`, a distance of 2.5 in the response is kept for the item; around another
 * place the item gets none.
 */
export const getAgenciesLoading = (point: Coordinates, isAroundCustomer = false) =>
  ({
    type: types.GET_AGENCIES_LOADING,
    payload: point,
    isAroundCustomer,
    apiParams: { apiPath: ApiPaths.getAgenciesByCoords, params: around(point) },
  }) as const;
export const getAgenciesSuccess = (result: SearchResult) =>
  ({ type: types.GET_AGENCIES_SUCCESS, payload: result }) as const;
export const getAgenciesError = () => ({ type: types.GET_AGENCIES_ERROR }) as const;

/**
 * Two agents of agency 120 send the same request, but each search has its own key.
 */
export const getAgentAgencyLoading = (agent: Agent) =>
  ({
    type: types.GET_AGENT_AGENCY_LOADING,
    payload: agent,
    apiParams: { apiPath: ApiPaths.getAgencyByCRMCode, params: { CodiceAgenzia: agent.agencyCode } },
  }) as const;
export const getAgentAgencySuccess = (result: SearchResult) =>
  ({ type: types.GET_AGENT_AGENCY_SUCCESS, payload: result }) as const;
export const getAgentAgencyError = () => ({ type: types.GET_AGENT_AGENCY_ERROR }) as const;
