import { ApiPaths } from '@/core/backend/apiPaths';
import { settings } from '@/platform/settings';
import * as types from './actionTypes';
import type { Place, Prediction } from './answers';

/** The maps service is somebody else's, and has a key of its own. */
const getMapsApiParams = (apiPath: string, params: object) => ({
  apiPath,
  baseUrl: settings.mapsUrl,
  params: { key: settings.mapsKey, ...params },
});

/** Suggests places for what has been typed, for the last text only. Nothing comes when the call fails. */
export const getServicesSearchAutocomplete = (
  input: string,
  callback: (predictions: Prediction[]) => void,
  country?: string,
  kinds = '(regions)',
) =>
  ({
    type: types.GET_SERVICES_SEARCH_AUTOCOMPLETE,
    payload: { callback },
    apiParams: getMapsApiParams(ApiPaths.getServicesSearchAutocomplete, {
      input,
      components: country ? `country:${country}` : '',
      language: 'it',
      types: kinds,
    }),
  }) as const;

/**
 * Where a suggested place lies. One that can't be found out ends in the error modal, so whoever leaves before that
 * stops the question.
 */
export const getServicesSearchGeocode = (
  place_id: string,
  name: string,
  callback: (place: Place, name: string) => void,
  /** Told when the question is asked, and when it is over, however that ends. */
  onPendingChange?: (isRunning: boolean) => void,
) =>
  ({
    type: types.GET_SERVICES_SEARCH_GEOCODE,
    payload: { name, callback, onPendingChange },
    apiParams: getMapsApiParams(ApiPaths.getServicesSearchGeocode, { place_id }),
  }) as const;

/** Whoever chose a place wants it no more. */
export const stopServicesSearchGeocode = () => ({ type: types.STOP_SERVICES_SEARCH_GEOCODE }) as const;

/** The address of a position. */
export const getServicesAddressLookupLoadingAction = (latlng: string) =>
  ({
    type: types.GET_SERVICES_ADDRESS_LOOKUP_LOADING,
    payload: latlng,
    apiParams: getMapsApiParams(ApiPaths.getServicesAddressLookup, {
      latlng,
      language: 'it',
      result_type: 'street_address|locality',
    }),
  }) as const;
export const getServicesAddressLookupSuccessAction = (address: string) =>
  ({ type: types.GET_SERVICES_ADDRESS_LOOKUP_SUCCESS, payload: address }) as const;
export const getServicesAddressLookupErrorAction = () =>
  ({ type: types.GET_SERVICES_ADDRESS_LOOKUP_ERROR }) as const;
