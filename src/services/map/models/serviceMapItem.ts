import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import type { ImageKey } from '@/ui/images';

export interface Coordinates {
  lat: number;
  lng: number;
}

/** What the callout of a marker offers: to read more of the place, or to choose it. */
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

/** Whatever can be found on the map. */
export interface ServiceMapItem {
  /** Tells it from everything else on the map: codes and e-mails repeat. */
  key: string;
  /** The backend's own name for it. */
  id: string;
  type: ServicesGeoLocator;
  serviceName: string;
  completeAddress: string;
  /** Nothing where the backend has no usable one: it can't be drawn, nor the map be centred on it. */
  location?: Coordinates;
  /** In kilometres. */
  distance?: number;
  image: ImageKey;
  activeImage: ImageKey;
  phone?: string;
  email?: string;
  pec?: string;
  website?: string;
  infos: { label: string; value: string }[];
  /** Of an agency or a health facility. */
  serviceCode: string;
  /** Of a car shop: it belongs to the network. */
  isQRT?: boolean;
  facilityType?: HealthFacilityType;
  agencyType?: AgencyType;
}

/** Remembers what it was searched with: that very record, not an equal one, tells whether it is still wanted. */
export interface SearchResult {
  items: ServiceMapItem[];
  queryKey: object;
}
