import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';

interface Position {
  lat: number;
  lng: number;
}

export const default_lat = 45.07031200000001;
export const default_lng = 7.686856499999999;

export interface GeoLocatorState {
  type: ServicesGeoLocator;
  /** What was last searched, by kind. */
  filters: {
    cartools?: object;
    healthFacilities?: object;
    liquidationCenters?: object;
    agencies?: object;
    agents?: object;
  };
  services: unknown[];
  healthFacilitySpecializationsDoctors: unknown[];
  healthProducts: unknown[];
  nationsList: string[];
  agents: unknown[];
  baseAgencies: unknown[];
  agentAgencies: unknown[];
  mapLoading: boolean;
  searchLocation: string;
  searchAgent: string;
  searchDoctorName: string;
  searchDoctorSurname: string;
  searchSpecialization: string;
  searchAgency: string;
  searchNation: string;
  autocompleteData: unknown[];
  userLocation?: Position;
  selectedLocation: Position & { cap?: string };
}

export const geoLocatorInitialState: GeoLocatorState = {
  type: ServicesGeoLocator.carShop,
  filters: {},
  services: [],
  healthFacilitySpecializationsDoctors: [],
  healthProducts: [],
  nationsList: [],
  agents: [],
  baseAgencies: [],
  agentAgencies: [],
  mapLoading: false,
  searchLocation: '',
  searchAgent: '',
  searchDoctorName: '',
  searchDoctorSurname: '',
  searchSpecialization: '',
  searchAgency: '',
  searchNation: '',
  autocompleteData: [],
  selectedLocation: { lat: default_lat, lng: default_lng },
};
