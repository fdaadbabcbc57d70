import { ApiPaths } from '@/core/backend/apiPaths';
import type { SearchItem } from '@/ui/search/searchProps';
import * as types from './actionTypes';
import type { WeatherModel } from './weatherModel';

export const getWeatherLocationsLoading = () =>
  ({
    type: types.GET_WEATHER_LOCATIONS_LOADING,
    apiParams: { apiPath: ApiPaths.getWeatherLocations },
  }) as const;
export const getWeatherLocationsSuccess = (locations: WeatherModel[]) =>
  ({ type: types.GET_WEATHER_LOCATIONS_SUCCESS, payload: locations }) as const;
export const getWeatherLocationsError = () => ({ type: types.GET_WEATHER_LOCATIONS_ERROR }) as const;

export const setWeatherSearchLocation = (text: string) =>
  ({ type: types.SET_WEATHER_SEARCH_STRING, payload: text }) as const;
export const setWeatherAutocompleteData = (items: SearchItem[]) =>
  ({ type: types.SET_WEATHER_AUTOCOMPLETE, payload: items }) as const;

/** `IdZona` of a place that is to be added. */
export const NEW_PLACE = '0';

/** Adds a place (`NEW_PLACE`), or removes the one with this id. */
export const setWeatherLocationLoading = (
  IdZona: string,
  NomeZona: string,
  Latitude?: number,
  Longitude?: number,
) =>
  ({
    type: types.SET_WEATHER_SELECTED_LOCATION_LOADING,
    payload: IdZona,
    apiParams: {
      apiPath: ApiPaths.postWeatherLocation,
      method: 'post',
      params: { IdZona, NomeZona, Latitude, Longitude },
    },
  }) as const;

export const setWeatherFirstTime = (isFirst: boolean) =>
  ({ type: types.SET_WEATHER_FIRST_TIME, payload: isFirst }) as const;
