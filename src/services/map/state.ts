import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import type { SearchItem } from '@/ui/search/searchProps';
import type { Agent, Filters, HealthProduct } from './models/filters';
import type { Coordinates, SearchResult, ServiceMapItem } from './models/serviceMapItem';

/** Centre of the map while the customer's position is unknown. */
export const DefaultLocation: Coordinates = { lat: 45.07031200000001, lng: 7.686856499999999 };

/** Doctors of one health facility. */
export interface FacilityDoctors {
  facilityCode: string;
  specializations: { specialization: string; doctors: string[] }[];
}

export interface GeoLocatorState {
  type: ServicesGeoLocator;
  filters: Filters;
  /** Places that are on the map now. */
  services: ServiceMapItem[];
  /** Pending or failed search of each type. */
  searches: Partial<Record<ServicesGeoLocator, { queryKey: object; hasFailed: boolean }>>;
  cartools?: SearchResult;
  liquidationCenters?: SearchResult;
  healthFacilities?: SearchResult;
  agencies?: SearchResult;
  agentAgencies?: SearchResult;
  healthFacilitySpecializationsDoctors?: FacilityDoctors;
  healthProducts: HealthProduct[];
  nationsList: string[];
  agents: Agent[];
  /** Stays true until a screen sets the markers. */
  mapLoading: boolean;
  searchLocation: string;
  searchAgent: string;
  searchDoctorName: string;
  searchDoctorSurname: string;
  searchSpecialization: string;
  searchAgency: string;
  searchNation: string;
  autocompleteData: SearchItem[];
  userLocation?: Coordinates;
  selectedLocation: Coordinates & { cap?: string };
}

export const geoLocatorInitialState: GeoLocatorState = {
  type: ServicesGeoLocator.carShop,
  filters: {},
  services: [],
  searches: {},
  healthProducts: [],
  nationsList: [],
  agents: [],
  mapLoading: false,
  searchLocation: '',
  searchAgent: '',
  searchDoctorName: '',
  searchDoctorSurname: '',
  searchSpecialization: '',
  searchAgency: '',
  searchNation: '',
  autocompleteData: [],
  selectedLocation: DefaultLocation,
};
