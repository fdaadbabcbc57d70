import { createReducer, type Made } from '@/core/createReducer';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import type * as actions from './actions';
import { geoLocatorInitialState, type GeoLocatorState } from './state';

const { services: none } = geoLocatorInitialState;

const begin =
  (kind: kinds) =>
  (madeFor: object, { searches }: GeoLocatorState) => ({
    mapLoading: true,
    searches: { ...searches, [kind]: { madeFor, isRefused: false } },
  });

/** Another search waits for its turn, and for the veil. */
const isFollowed = (kind: kinds, madeFor: object, { searches }: GeoLocatorState) =>
  searches[kind] !== undefined && searches[kind].madeFor !== madeFor;

const refuse = (kind: kinds) => (madeFor: object | void, state: GeoLocatorState) => {
  if (madeFor && isFollowed(kind, madeFor, state)) return state;
  const { searches } = state;
  const search = searches[kind];
  return {
    mapLoading: false,
    searches: search ? { ...searches, [kind]: { ...search, isRefused: true } } : searches,
  };
};

export const requestReducer = createReducer<GeoLocatorState, Made<typeof actions>>(geoLocatorInitialState, {
  // A refused search would leave the places of another kind there, and one that is still on its way its veil.
  SET_SERVICES_GEOLOCATOR: (type) => ({ type, services: none, mapLoading: false }),
  SET_HEALTH_FACILITIES_FILTER: (healthFacilities, { filters }) => ({
    filters: { ...filters, healthFacilities },
  }),
  SET_LIQUIDATION_CENTERS_FILTER: (liquidationCenters, { filters }) => ({
    filters: { ...filters, liquidationCenters },
  }),
  SET_CARTOOLS_FILTER: (cartools, { filters }) => ({ filters: { ...filters, cartools } }),
  SET_AGENCIES_FILTER: (agencies, { filters }) => ({ filters: { ...filters, agencies } }),
  SET_AGENT_FILTER: (agents, { filters }) => ({ filters: { ...filters, agents } }),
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
  GET_CARTOOLS_SUCCESS: (cartools, state) => ({
    cartools,
    mapLoading: state.mapLoading && isFollowed(kinds.carShop, cartools.madeFor, state),
  }),
  GET_CARTOOLS_ERROR: refuse(kinds.carShop),
  GET_CLD_BY_COORDS_LOADING: begin(kinds.liquidationCenter),
  GET_CLD_BY_COORDS_SUCCESS: (liquidationCenters) => ({ liquidationCenters }),
  GET_CLD_BY_COORDS_ERROR: refuse(kinds.liquidationCenter),
  GET_CLD_BY_AGENCY_LOADING: begin(kinds.liquidationCenter),
  GET_CLD_BY_AGENCY_SUCCESS: (liquidationCenters) => ({ liquidationCenters }),
  GET_CLD_BY_AGENCY_ERROR: refuse(kinds.liquidationCenter),
  GET_HEALTH_FACILITIES_LOADING: begin(kinds.healthFacilities),
  GET_HEALTH_FACILITIES_SUCCESS: (healthFacilities) => ({ healthFacilities }),
  GET_HEALTH_FACILITIES_ERROR: refuse(kinds.healthFacilities),
  GET_FOREIGN_HEALTH_LOADING: begin(kinds.healthFacilities),
  GET_FOREIGN_HEALTH_SUCCESS: (healthFacilities) => ({ healthFacilities }),
  GET_FOREIGN_HEALTH_ERROR: refuse(kinds.healthFacilities),
  GET_AGENCIES_LOADING: begin(kinds.agency),
  GET_AGENCIES_SUCCESS: (agencies) => ({ agencies }),
  GET_AGENCIES_ERROR: refuse(kinds.agency),
  GET_AGENT_AGENCY_LOADING: (agent, state) => ({ ...begin(kinds.agent)(agent, state), services: none }),
  GET_AGENT_AGENCY_SUCCESS: (agentAgencies, { type, services, searches }) => ({
    agentAgencies,
    // The map forgets what it found as soon as it is back in front, and must not wait for it then.
    searches: { ...searches, [kinds.agent]: undefined },
    services: type === kinds.agent ? agentAgencies.items : services,
    mapLoading: false,
  }),
  GET_AGENT_AGENCY_ERROR: refuse(kinds.agent),

  GET_AGENTS_SUCCESS: (agents) => ({ agents }),
  GET_HEALTH_PRODUCTS_SUCCESS: (healthProducts) => ({ healthProducts }),
  GET_NATIONS_LIST_SUCCESS: (nationsList) => ({ nationsList }),
  GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_LOADING: () => ({ mapLoading: true }),
  GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_SUCCESS: (healthFacilitySpecializationsDoctors) => ({
    healthFacilitySpecializationsDoctors,
  }),
  GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_ERROR: () => ({ mapLoading: false }),

  RESUME_SEARCHES: (_, { searches }) => ({
    searches: Object.fromEntries(Object.entries(searches).filter(([, search]) => !search?.isRefused)),
    agentAgencies: undefined,
  }),
  RESET_GEOLOCATOR_KEY: (key) => ({ [key]: geoLocatorInitialState[key] }),
  RESET_GEOLOCATOR_DATA: (_, state) => ({
    ...Object.fromEntries(Object.keys(state).map((key) => [key, undefined])),
    ...geoLocatorInitialState,
  }),
});
