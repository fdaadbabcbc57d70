import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import {
  setAgenciesFilter,
  setCartoolsFilter,
  setHealthFacilitiesFilter,
  setLiquidationCentersFilter,
} from '../map/actions';
import type { Filters, PlaceFilter } from '../map/models/filters';

type PlaceFilters = Partial<Record<kinds, (filters: Filters) => PlaceFilter | undefined>>;

const placeFilters: PlaceFilters = {
  [kinds.carShop]: ({ cartools }) => cartools,
  [kinds.liquidationCenter]: ({ liquidationCenters }) => liquidationCenters,
  [kinds.healthFacilities]: ({ healthFacilities }) => healthFacilities,
  [kinds.agency]: ({ agencies }) => agencies,
};

/** Place of this type's filter; undefined before there is one. */
export const getPlaceFilter = (kind: kinds, filters: Filters) => placeFilters[kind]?.(filters);

type Move = (place: PlaceFilter, filters: Filters) => { type: string } | undefined;

const moves: Partial<Record<kinds, Move>> = {
  [kinds.carShop]: setCartoolsFilter,
  [kinds.liquidationCenter]: (place, { liquidationCenters: filter }) =>
    filter && setLiquidationCentersFilter({ ...filter, ...place }),
  [kinds.healthFacilities]: (place, { healthFacilities: filter }) =>
    filter && setHealthFacilitiesFilter({ ...filter, ...place }),
  [kinds.agency]: setAgenciesFilter,
};

/**
 * Action that searches this type around another place. Undefined for types that need a filter first and have
 * none.
 */
export const createPlaceFilterAction = (kind: kinds, filters: Filters, place: PlaceFilter) =>
  moves[kind]?.(place, filters);
