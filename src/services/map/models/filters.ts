import type { Coordinates } from './serviceMapItem';

export const SearchCriteriaHealth = { italy: 'Italia', abroad: 'Estero' } as const;
export type SearchCriteriaHealth = (typeof SearchCriteriaHealth)[keyof typeof SearchCriteriaHealth];

export const SearchCriteriaLiquidation = { place: 'Luogo', agency: 'Agenzia' } as const;
export type SearchCriteriaLiquidation =
  (typeof SearchCriteriaLiquidation)[keyof typeof SearchCriteriaLiquidation];

export interface PlaceFilter {
  location: Coordinates;
  /** The place as the customer knows it. */
  locationString: string;
}

export interface LiquidationCentersFilter extends PlaceFilter {
  criteria: SearchCriteriaLiquidation;
  agency: string;
}

export interface HealthProduct {
  name: string;
  /** Its codes. */
  type: string;
}

export interface HealthFacilitiesFilter extends PlaceFilter {
  criteria: SearchCriteriaHealth;
  product: HealthProduct;
  doctorName?: string;
  doctorSurname?: string;
  doctorSpecialization?: string;
  /** Only a booking knows it. */
  examName?: string;
  nation: string;
}

export interface Agent {
  name: string;
  agencyCode: string;
}

/** What is searched, by kind. A filter is replaced, never changed in place. */
export interface Filters {
  cartools?: PlaceFilter;
  liquidationCenters?: LiquidationCentersFilter;
  healthFacilities?: HealthFacilitiesFilter;
  agencies?: PlaceFilter;
  agents?: Agent;
}
