/*
 * Creates the actions that record choices for the map: the type of service, filters, search texts,
 * suggestions, places and markers. They carry no `apiParams`, unlike the loading actions of the
 * neighbouring modules, so they describe state and not a request. `as const` keeps literal types
 * from widening to `string`, which lets a union of actions be narrowed by `type`.
 */
import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import type { SearchItem } from '@/ui/search/searchProps';
import * as types from '../actionTypes';
import type { Agent, HealthFacilitiesFilter, LiquidationCentersFilter, PlaceFilter } from '../models/filters';
import type { Coordinates, ServiceMapItem } from '../models/serviceMapItem';
import type { GeoLocatorState } from '../state';

/**
 * From here on `mapLoading` follows the searches of the new type. The filters of the other types
 * stay.
 */
export const setServicesGeolocator = (kind: ServicesGeoLocator) =>
  ({ type: types.SET_SERVICES_GEOLOCATOR, payload: kind }) as const;

/**
 * Takes a complete filter. To move just the place, `createPlaceFilterAction` first merges it into
 * the current filter, or the other criteria would be lost.
 */
export const setHealthFacilitiesFilter = (filter: HealthFacilitiesFilter) =>
  ({ type: types.SET_HEALTH_FACILITIES_FILTER, payload: filter }) as const;
export const setLiquidationCentersFilter = (filter: LiquidationCentersFilter) =>
  ({ type: types.SET_LIQUIDATION_CENTERS_FILTER, payload: filter }) as const;
/**
 * Needs nothing but a place, so `createPlaceFilterAction` can use it even before there is a first
 * filter.
 */
export const setCartoolsFilter = (filter: PlaceFilter) =>
  ({ type: types.SET_CARTOOLS_FILTER, payload: filter }) as const;
export const setAgenciesFilter = (filter: PlaceFilter) =>
  ({ type: types.SET_AGENCIES_FILTER, payload: filter }) as const;
export const setAgentsFilter = (agent: Agent) => ({ type: types.SET_AGENT_FILTER, payload: agent }) as const;

/** Replaces the markers on the map. */
export const setSearchServices = (items: ServiceMapItem[]) =>
  ({ type: types.SET_SEARCH_SERVICES, payload: items }) as const;

/**
 * Holds just the text; the coordinates go through `setSelectedLocation`. `getChosenPlace` joins
 * the two for the first filter.
 */
export const setSearchLocation = (text: string) =>
  ({ type: types.SET_SEARCH_LOCATION, payload: text }) as const;
export const setSearchAgent = (text: string) => ({ type: types.SET_SEARCH_AGENT, payload: text }) as const;
export const setSearchDoctorName = (text: string) =>
  ({ type: types.SET_SEARCH_DOCTOR_NAME, payload: text }) as const;
export const setSearchDoctorSurname = (text: string) =>
  ({ type: types.SET_SEARCH_DOCTOR_SURNAME, payload: text }) as const;
export const setSearchSpecialization = (text: string) =>
  ({ type: types.SET_SEARCH_SPECIALIZATION, payload: text }) as const;
export const setSearchAgency = (text: string) => ({ type: types.SET_SEARCH_AGENCY, payload: text }) as const;
export const setSearchNation = (text: string) => ({ type: types.SET_SEARCH_NATION, payload: text }) as const;
export const setAutocompleteData = (suggestions: SearchItem[]) =>
  ({ type: types.SET_AUTOCOMPLETE_DATA, payload: suggestions }) as const;

export const setUserLocation = (position: Coordinates) =>
  ({ type: types.SET_USER_LOCATION, payload: position }) as const;
export const setSelectedLocation = (place: Coordinates & { cap?: string }) =>
  ({ type: types.SET_SELECTED_LOCATION, payload: place }) as const;

/** Dispatched when the map screen is focused: failed searches, and the search by agent, may run again. */
export const resumeSearches = () => ({ type: types.RESUME_SEARCHES }) as const;

/**
 * Takes the name of a state property. With `'filters'`, the filters of all types are gone at once
 * and `{}` remains.
 */
export const resetGeolocatorKeyAction = (key: keyof GeoLocatorState) =>
  ({ type: types.RESET_GEOLOCATOR_KEY, payload: key }) as const;
/**
 * Also drops searches under way: a car shop response that arrives later dispatches no success,
 * while a search started afterwards works as usual.
 */
export const resetGeolocatorDataAction = () => ({ type: types.RESET_GEOLOCATOR_DATA }) as const;
