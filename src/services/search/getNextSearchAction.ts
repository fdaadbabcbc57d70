import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import {
  getAgenciesLoading,
  getAgentAgencyLoading,
  getCartoolsLoading,
  getCLDByCoordsLoading,
  getForeignHealthLoading,
  getHealthFacilitiesLoading,
  setSearchServices,
} from '../map/actions';
import { type PlaceFilter, SearchCriteriaHealth } from '../map/models/filters';
import { isSamePlace } from '../map/models/isSamePlace';
import type { SearchResult } from '../map/models/serviceMapItem';
import type { GeoLocatorState } from '../map/state';

interface SearchRequest {
  /** Must be the object from the state, not a copy: a copy would repeat the search endlessly. */
  queryKey: object;
  result?: SearchResult;
  search: () => { type: string };
}

const getCentre = ({ userLocation, selectedLocation }: GeoLocatorState, filter?: PlaceFilter) => {
  const point = filter?.location ?? userLocation ?? selectedLocation;
  return { point, isAroundCustomer: isSamePlace(point, userLocation) };
};

/** The health network accepts at most three decimals. */
const round = (degrees: number) => Number(degrees.toFixed(3));

/** Undefined for a type that needs a filter first. */
const searchRequests: Partial<Record<kinds, (state: GeoLocatorState) => SearchRequest | undefined>> = {
  [kinds.carShop]: (state) => {
    const { point, isAroundCustomer } = getCentre(state, state.filters.cartools);
    return {
      queryKey: point,
      result: state.cartools,
      search: () => getCartoolsLoading(point, isAroundCustomer),
    };
  },
  [kinds.agency]: (state) => {
    const { point, isAroundCustomer } = getCentre(state, state.filters.agencies);
    return {
      queryKey: point,
      result: state.agencies,
      search: () => getAgenciesLoading(point, isAroundCustomer),
    };
  },
  [kinds.liquidationCenter]: (state) => {
    const filter = state.filters.liquidationCenters;
    if (!filter) return undefined;
    const { point, isAroundCustomer } = getCentre(state, filter);
    return {
      queryKey: filter,
      result: state.liquidationCenters,
      search: () => getCLDByCoordsLoading(point, filter, isAroundCustomer),
    };
  },
  [kinds.healthFacilities]: (state) => {
    const filter = state.filters.healthFacilities;
    if (!filter) return undefined;
    const { lat, lng } = getCentre(state, filter).point;
    return {
      queryKey: filter,
      result: state.healthFacilities,
      search: () =>
        filter.criteria === SearchCriteriaHealth.abroad
          ? getForeignHealthLoading(filter.nation, filter)
          : getHealthFacilitiesLoading({ lat: round(lat), lng: round(lng) }, filter),
    };
  },
  [kinds.agent]: ({ filters: { agents: agent }, agentAgencies }) =>
    agent && { queryKey: agent, result: agentAgencies, search: () => getAgentAgencyLoading(agent) },
};

/**
 * Next action for the focused map: set the markers of the current result, or start its search. Undefined if
 * the markers are set, or the search is pending or has failed.
 */
export const getNextSearchAction = (state: GeoLocatorState) => {
  const { type, services, searches, mapLoading } = state;
  const wanted = searchRequests[type]?.(state);
  if (!wanted) return undefined;

  const { queryKey, result, search } = wanted;
  if (result?.queryKey !== queryKey) return searches[type]?.queryKey === queryKey ? undefined : search();
  return services === result.items && !mapLoading ? undefined : setSearchServices(result.items);
};
