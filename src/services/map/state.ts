import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import type { SearchItem } from '@/ui/search/searchProps';
import type { Agent, Filters, HealthProduct } from './models/filters';
import type { Coordinates, SearchResult, ServiceMapItem } from './models/serviceMapItem';

/** The middle of the map while nobody knows where the customer is. */
export const DefaultLocation: Coordinates = { lat: 45.07031200000001, lng: 7.686856499999999 };

/** Of one facility. */
export interface FacilityDoctors {
  facilityCode: string;
  specializations: { specialization: string; doctors: string[] }[];
}

export interface GeoLocatorState {
  type: ServicesGeoLocator;
  filters: Filters;
  /** What is on the map now. */
  services: ServiceMapItem[];
  /** What each kind is being searched with, or was when it was refused. */
  searches: Partial<Record<ServicesGeoLocator, { queryKey: object; isRefused: boolean }>>;
  cartools?: SearchResult;
  liquidationCenters?: SearchResult;
  healthFacilities?: SearchResult;
  agencies?: SearchResult;
  agentAgencies?: SearchResult;
  healthFacilitySpecializationsDoctors?: FacilityDoctors;
  healthProducts: HealthProduct[];
  nationsList: string[];
  agents: Agent[];
  /** Holds until markers are published, by whichever screen has the map. */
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
