import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import type { ImageKey } from '@/ui/images';

export interface Coordinates {
  lat: number;
  lng: number;
}

/** Action of a marker's callout: open the details, or select the place. */
export enum MapCalloutType {
  detail,
  select,
}

export enum HealthFacilityType {
  dentist,
  healthFacility,
}

export enum AgencyType {
  agency,
  commercialOffice,
}

/** Any place on the map. */
export interface ServiceMapItem {
  /** Unique on the map, unlike codes and e-mail addresses. */
  key: string;
  /** Id of the backend. */
  id: string;
  type: ServicesGeoLocator;
  serviceName: string;
  completeAddress: string;
  /** Undefined if the backend has no valid position: the place gets no marker. */
  location?: Coordinates;
  /** In kilometres from the customer. Undefined if the search was around another place. */
  distance?: number;
  image: ImageKey;
  activeImage: ImageKey;
  phone?: string;
  email?: string;
  pec?: string;
  website?: string;
  infos: { label: string; value: string }[];
  /** Only set for agencies and health facilities. */
  serviceCode: string;
  /** Only set for car shops: member of the QRT network. */
  isQRT?: boolean;
  facilityType?: HealthFacilityType;
  agencyType?: AgencyType;
}

/**
 * `queryKey` is the object that the search was started with. Compare it by reference to see whether the
 * result is still current.
 */
export interface SearchResult {
  items: ServiceMapItem[];
  queryKey: object;
}
