import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import {
  setAgenciesFilter,
  setCartoolsFilter,
  setHealthFacilitiesFilter,
  setLiquidationCentersFilter,
} from '../map/actions';
import type { Filters, PlaceFilter } from '../map/models/filters';

type Known = Partial<Record<kinds, (filters: Filters) => PlaceFilter | undefined>>;

const known: Known = {
  [kinds.carShop]: ({ cartools }) => cartools,
  [kinds.liquidationCenter]: ({ liquidationCenters }) => liquidationCenters,
  [kinds.healthFacilities]: ({ healthFacilities }) => healthFacilities,
  [kinds.agency]: ({ agencies }) => agencies,
};

/** Where this kind is searched, once that has been said. */
export const getPlaceFilter = (kind: kinds, filters: Filters) => known[kind]?.(filters);

type Move = (place: PlaceFilter, filters: Filters) => { type: string } | undefined;

const moves: Partial<Record<kinds, Move>> = {
  [kinds.carShop]: setCartoolsFilter,
  [kinds.liquidationCenter]: (place, { liquidationCenters: filter }) =>
    filter && setLiquidationCentersFilter({ ...filter, ...place }),
  [kinds.healthFacilities]: (place, { healthFacilities: filter }) =>
    filter && setHealthFacilitiesFilter({ ...filter, ...place }),
  [kinds.agency]: setAgenciesFilter,
};

/** The action that searches this kind around another place; none for a kind that waits for its filter. */
export const createPlaceFilterAction = (kind: kinds, filters: Filters, place: PlaceFilter) =>
  moves[kind]?.(place, filters);
