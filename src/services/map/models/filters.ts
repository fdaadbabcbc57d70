import type { Coordinates } from './serviceMapItem';

export const SearchCriteriaHealth = { italy: 'Italia', abroad: 'Estero' } as const;
export type SearchCriteriaHealth = (typeof SearchCriteriaHealth)[keyof typeof SearchCriteriaHealth];

export const SearchCriteriaLiquidation = { place: 'Luogo', agency: 'Agenzia' } as const;
export type SearchCriteriaLiquidation =
  (typeof SearchCriteriaLiquidation)[keyof typeof SearchCriteriaLiquidation];

export interface PlaceFilter {
  location: Coordinates;
  /** Name of the place as shown to the customer. */
  locationString: string;
}

export interface LiquidationCentersFilter extends PlaceFilter {
  criteria: SearchCriteriaLiquidation;
  agency: string;
}

export interface HealthProduct {
  name: string;
  /** Product codes. */
  type: string;
}

export interface HealthFacilitiesFilter extends PlaceFilter {
  criteria: SearchCriteriaHealth;
  product: HealthProduct;
  doctorName?: string;
  doctorSurname?: string;
  doctorSpecialization?: string;
  /** Only set when the search belongs to a booking. */
  examName?: string;
  nation: string;
}

export interface Agent {
  name: string;
  agencyCode: string;
}

/**
 * Filters by type of place. Always replace a filter, never mutate it: results are matched to it by reference.
 */
export interface Filters {
  cartools?: PlaceFilter;
  liquidationCenters?: LiquidationCentersFilter;
  healthFacilities?: HealthFacilitiesFilter;
  agencies?: PlaceFilter;
  agents?: Agent;
}
