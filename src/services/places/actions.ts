import { ApiPaths } from '@/core/backend/apiPaths';
import { settings } from '@/platform/settings';
import * as types from './actionTypes';
import type { Place, Prediction } from './place';

/** The maps service is a third party with its own URL and key. */
const getMapsApiParams = (apiPath: string, params: object) => ({
  apiPath,
  baseUrl: settings.mapsUrl,
  params: { key: settings.mapsKey, ...params },
});

/**
 * Suggests places for the typed text; only the latest call counts. Never calls `callback` when the request
 * fails.
 */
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
 * Looks up the position of a suggested place. Dispatch `stopServicesSearchGeocode` when the screen closes, or
 * a failure opens the error modal over the next one.
 */
export const getServicesSearchGeocode = (
  place_id: string,
  name: string,
  callback: (place: Place, name: string) => void,
  /** Called with true at the start, and with false at the end, also after an error. */
  onPendingChange?: (isRunning: boolean) => void,
) =>
  ({
    type: types.GET_SERVICES_SEARCH_GEOCODE,
    payload: { name, callback, onPendingChange },
    apiParams: getMapsApiParams(ApiPaths.getServicesSearchGeocode, { place_id }),
  }) as const;

/** Cancels the pending lookup of a place. */
export const stopServicesSearchGeocode = () => ({ type: types.STOP_SERVICES_SEARCH_GEOCODE }) as const;

/** Looks up the address of a position ("lat,lng"). */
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
