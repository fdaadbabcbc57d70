import { createReducer, type Made } from '@/core/createReducer';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import type * as actions from './actions';
import type { Filters } from './models/filters';
import type { SearchResult } from './models/serviceMapItem';
import { geoLocatorInitialState, type GeoLocatorState } from './state';

const { services: none } = geoLocatorInitialState;

type Searches = GeoLocatorState['searches'];

/** The kind that is on the map is still being searched. */
const isAwaited = (type: kinds, searches: Searches) => searches[type]?.isRefused === false;

/** Whoever chooses something or comes back may have it searched again. */
const forgetRefused = (searches: Searches): Searches =>
  Object.fromEntries(Object.entries(searches).filter(([, search]) => !search?.isRefused));

const choose = (filter: Filters, { filters, searches }: GeoLocatorState) => ({
  filters: { ...filters, ...filter },
  searches: forgetRefused(searches),
});

const begin =
  (kind: kinds) =>
  (madeFor: object, { searches }: GeoLocatorState) => ({
    mapLoading: true,
    searches: { ...searches, [kind]: { madeFor, isRefused: false } },
  });

/** Another search may wait for its turn. */
const finish = (kind: kinds, { madeFor }: SearchResult, { searches }: GeoLocatorState): Searches =>
  searches[kind]?.madeFor === madeFor ? { ...searches, [kind]: undefined } : searches;

/** The veil stays until the screen has put what was found on its map. */
const keep =
  (kind: kinds, field: 'liquidationCenters' | 'healthFacilities' | 'agencies') =>
  (result: SearchResult, state: GeoLocatorState) => ({
    [field]: result,
    searches: finish(kind, result, state),
  });

const refuse = (kind: kinds) => (madeFor: object | void, state: GeoLocatorState) => {
  const search = state.searches[kind];
  const isLast = search && (!madeFor || search.madeFor === madeFor);
  const searches = isLast ? { ...state.searches, [kind]: { ...search, isRefused: true } } : state.searches;
  return { searches, mapLoading: isAwaited(state.type, searches) };
};

export const requestReducer = createReducer<GeoLocatorState, Made<typeof actions>>(geoLocatorInitialState, {
  // A refused search would leave the places of another kind there.
  SET_SERVICES_GEOLOCATOR: (type, state) => {
    const searches = forgetRefused(state.searches);
    return { type, services: none, searches, mapLoading: isAwaited(type, searches) };
  },
  SET_HEALTH_FACILITIES_FILTER: (healthFacilities, state) => choose({ healthFacilities }, state),
  SET_LIQUIDATION_CENTERS_FILTER: (liquidationCenters, state) => choose({ liquidationCenters }, state),
  SET_CARTOOLS_FILTER: (cartools, state) => choose({ cartools }, state),
  SET_AGENCIES_FILTER: (agencies, state) => choose({ agencies }, state),
  SET_AGENT_FILTER: (agents, state) => choose({ agents }, state),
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

  GET_CARTOOLS_LOADING: begin(kinds.carShop),
  GET_CARTOOLS_SUCCESS: (cartools, state) => {
    const searches = finish(kinds.carShop, cartools, state);
    return { cartools, searches, mapLoading: isAwaited(state.type, searches) };
  },
  GET_CARTOOLS_ERROR: refuse(kinds.carShop),
  GET_CLD_BY_COORDS_LOADING: begin(kinds.liquidationCenter),
  GET_CLD_BY_COORDS_SUCCESS: keep(kinds.liquidationCenter, 'liquidationCenters'),
  GET_CLD_BY_COORDS_ERROR: refuse(kinds.liquidationCenter),
  GET_CLD_BY_AGENCY_LOADING: begin(kinds.liquidationCenter),
  GET_CLD_BY_AGENCY_SUCCESS: keep(kinds.liquidationCenter, 'liquidationCenters'),
  GET_CLD_BY_AGENCY_ERROR: refuse(kinds.liquidationCenter),
  GET_HEALTH_FACILITIES_LOADING: begin(kinds.healthFacilities),
  GET_HEALTH_FACILITIES_SUCCESS: keep(kinds.healthFacilities, 'healthFacilities'),
  GET_HEALTH_FACILITIES_ERROR: refuse(kinds.healthFacilities),
  GET_FOREIGN_HEALTH_LOADING: begin(kinds.healthFacilities),
  GET_FOREIGN_HEALTH_SUCCESS: keep(kinds.healthFacilities, 'healthFacilities'),
  GET_FOREIGN_HEALTH_ERROR: refuse(kinds.healthFacilities),
  GET_AGENCIES_LOADING: begin(kinds.agency),
  GET_AGENCIES_SUCCESS: keep(kinds.agency, 'agencies'),
  GET_AGENCIES_ERROR: refuse(kinds.agency),
  GET_AGENT_AGENCY_LOADING: (agent, state) => ({ ...begin(kinds.agent)(agent, state), services: none }),
  GET_AGENT_AGENCY_SUCCESS: (agentAgencies, state) => {
    const searches = finish(kinds.agent, agentAgencies, state);
    return {
      agentAgencies,
      searches,
      services: state.type === kinds.agent ? agentAgencies.items : state.services,
      mapLoading: isAwaited(state.type, searches),
    };
  },
  GET_AGENT_AGENCY_ERROR: refuse(kinds.agent),

  GET_AGENTS_SUCCESS: (agents) => ({ agents }),
  GET_HEALTH_PRODUCTS_SUCCESS: (healthProducts) => ({ healthProducts }),
  GET_NATIONS_LIST_SUCCESS: (nationsList) => ({ nationsList }),
  GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_LOADING: () => ({ mapLoading: true }),
  GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_SUCCESS: (healthFacilitySpecializationsDoctors) => ({
    healthFacilitySpecializationsDoctors,
  }),
  GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_ERROR: (_, { type, searches }) => ({
    mapLoading: isAwaited(type, searches),
  }),

  RESUME_SEARCHES: (_, { searches }) => ({
    searches: forgetRefused(searches),
    agentAgencies: undefined,
  }),
  RESET_GEOLOCATOR_KEY: (key) => ({ [key]: geoLocatorInitialState[key] }),
  RESET_GEOLOCATOR_DATA: (_, state) => ({
    ...Object.fromEntries(Object.keys(state).map((key) => [key, undefined])),
    ...geoLocatorInitialState,
  }),
});
