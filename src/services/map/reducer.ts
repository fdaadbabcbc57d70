import { createReducer, type ActionsOf } from '@/core/createReducer';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import type * as actions from './actions';
import type { Filters } from './models/filters';
import type { SearchResult } from './models/serviceMapItem';
import { geoLocatorInitialState, type GeoLocatorState } from './state';

const { services: none } = geoLocatorInitialState;

type Searches = GeoLocatorState['searches'];

const isSearchPending = (type: kinds, searches: Searches) => searches[type]?.hasFailed === false;

/** Failed searches run again after the customer changes a filter or comes back to the map. */
const clearFailedSearches = (searches: Searches): Searches =>
  Object.fromEntries(Object.entries(searches).filter(([, search]) => !search?.hasFailed));

const applyFilter = (filter: Filters, { filters, searches }: GeoLocatorState) => ({
  filters: { ...filters, ...filter },
  searches: clearFailedSearches(searches),
});

const startSearch =
  (kind: kinds) =>
  (queryKey: object, { searches }: GeoLocatorState) => ({
    mapLoading: true,
    searches: { ...searches, [kind]: { queryKey, hasFailed: false } },
  });

/** Ignores results of an older search: the newer one is still pending. */
const endSearch = (kind: kinds, { queryKey }: SearchResult, { searches }: GeoLocatorState): Searches =>
  searches[kind]?.queryKey === queryKey ? { ...searches, [kind]: undefined } : searches;

/** Leaves `mapLoading` on: SET_SEARCH_SERVICES turns it off when the markers are set. */
const storeResult =
  (kind: kinds, field: 'liquidationCenters' | 'healthFacilities' | 'agencies') =>
  (result: SearchResult, state: GeoLocatorState) => ({
    [field]: result,
    searches: endSearch(kind, result, state),
  });

const failSearch = (kind: kinds) => (queryKey: object | void, state: GeoLocatorState) => {
  const search = state.searches[kind];
  const isLast = search && (!queryKey || search.queryKey === queryKey);
  const searches = isLast ? { ...state.searches, [kind]: { ...search, hasFailed: true } } : state.searches;
  return { searches, mapLoading: isSearchPending(state.type, searches) };
};

export const requestReducer = createReducer<GeoLocatorState, ActionsOf<typeof actions>>(
  geoLocatorInitialState,
  {
    // Clears the markers here, because a failed search wouldn't replace those of the previous type.
    SET_SERVICES_GEOLOCATOR: (type, state) => {
      const searches = clearFailedSearches(state.searches);
      return { type, services: none, searches, mapLoading: isSearchPending(type, searches) };
    },
    SET_HEALTH_FACILITIES_FILTER: (healthFacilities, state) => applyFilter({ healthFacilities }, state),
    SET_LIQUIDATION_CENTERS_FILTER: (liquidationCenters, state) => applyFilter({ liquidationCenters }, state),
    SET_CARTOOLS_FILTER: (cartools, state) => applyFilter({ cartools }, state),
    SET_AGENCIES_FILTER: (agencies, state) => applyFilter({ agencies }, state),
    SET_AGENT_FILTER: (agents, state) => applyFilter({ agents }, state),
    SET_SEARCH_SERVICES: (services) => ({ services, mapLoading: false }),
    SET_SEARCH_LOCATION: (searchLocation) => ({ searchLocation }),
    SET_SEARCH_AGENT: (searchAgent) => ({ searchAgent }),
    SET_SEARCH_DOCTOR_NAME: (searchDoctorName) => ({ searchDoctorName }),
    SET_SEARCH_DOCTOR_SURNAME: (searchDoctorSurname) => ({ searchDoctorSurname }),
    SET_SEARCH_SPECIALIZATION: (searchSpecialization) => ({ searchSpecialization }),
    SET_SEARCH_AGENCY: (searchAgency) => ({ searchAgency }),
    SET_SEARCH_NATION: (searchNation) => ({ searchNation }),
    SET_AUTOCOMPLETE_DATA: (autocompleteData) => ({ autocompleteData }),
    SET_USER_LOCATION: (userLocation) => ({ userLocation }),
    SET_SELECTED_LOCATION: ({ lat, lng, cap }) => ({ selectedLocation: { lat, lng, cap } }),

    GET_CARTOOLS_LOADING: startSearch(kinds.carShop),
    GET_CARTOOLS_SUCCESS: (cartools, state) => {
      const searches = endSearch(kinds.carShop, cartools, state);
      return { cartools, searches, mapLoading: isSearchPending(state.type, searches) };
    },
    GET_CARTOOLS_ERROR: failSearch(kinds.carShop),
    GET_CLD_BY_COORDS_LOADING: startSearch(kinds.liquidationCenter),
    GET_CLD_BY_COORDS_SUCCESS: storeResult(kinds.liquidationCenter, 'liquidationCenters'),
    GET_CLD_BY_COORDS_ERROR: failSearch(kinds.liquidationCenter),
    GET_CLD_BY_AGENCY_LOADING: startSearch(kinds.liquidationCenter),
    GET_CLD_BY_AGENCY_SUCCESS: storeResult(kinds.liquidationCenter, 'liquidationCenters'),
    GET_CLD_BY_AGENCY_ERROR: failSearch(kinds.liquidationCenter),
    GET_HEALTH_FACILITIES_LOADING: startSearch(kinds.healthFacilities),
    GET_HEALTH_FACILITIES_SUCCESS: storeResult(kinds.healthFacilities, 'healthFacilities'),
    GET_HEALTH_FACILITIES_ERROR: failSearch(kinds.healthFacilities),
    GET_FOREIGN_HEALTH_LOADING: startSearch(kinds.healthFacilities),
    GET_FOREIGN_HEALTH_SUCCESS: storeResult(kinds.healthFacilities, 'healthFacilities'),
    GET_FOREIGN_HEALTH_ERROR: failSearch(kinds.healthFacilities),
    GET_AGENCIES_LOADING: startSearch(kinds.agency),
    GET_AGENCIES_SUCCESS: storeResult(kinds.agency, 'agencies'),
    GET_AGENCIES_ERROR: failSearch(kinds.agency),
    GET_AGENT_AGENCY_LOADING: (agent, state) => ({
      ...startSearch(kinds.agent)(agent, state),
      services: none,
    }),
    GET_AGENT_AGENCY_SUCCESS: (agentAgencies, state) => {
      const searches = endSearch(kinds.agent, agentAgencies, state);
      return {
        agentAgencies,
        searches,
        services: state.type === kinds.agent ? agentAgencies.items : state.services,
        mapLoading: isSearchPending(state.type, searches),
      };
    },
    GET_AGENT_AGENCY_ERROR: failSearch(kinds.agent),

    GET_AGENTS_SUCCESS: (agents) => ({ agents }),
    GET_HEALTH_PRODUCTS_SUCCESS: (healthProducts) => ({ healthProducts }),
    GET_NATIONS_LIST_SUCCESS: (nationsList) => ({ nationsList }),
    GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_LOADING: () => ({ mapLoading: true }),
    GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_SUCCESS: (healthFacilitySpecializationsDoctors) => ({
      healthFacilitySpecializationsDoctors,
    }),
    GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_ERROR: (_, { type, searches }) => ({
      mapLoading: isSearchPending(type, searches),
    }),

    // Claims and bookings above the map may have left `mapLoading` on.
    RESUME_SEARCHES: (_, state) => {
      const searches = clearFailedSearches(state.searches);
      return { searches, agentAgencies: undefined, mapLoading: isSearchPending(state.type, searches) };
    },
    RESET_GEOLOCATOR_KEY: (key) => ({ [key]: geoLocatorInitialState[key] }),
    RESET_GEOLOCATOR_DATA: (_, state) => ({
      ...Object.fromEntries(Object.keys(state).map((key) => [key, undefined])),
      ...geoLocatorInitialState,
    }),
  },
);
