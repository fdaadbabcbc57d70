import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import type { RootState } from '@/core/state';

const noDoctors: never[] = [];

export const getGeolocator = ({ geolocator }: RootState) => geolocator;
export const getGeolocatorType = ({ geolocator }: RootState) => geolocator.type;
export const getUserLocation = ({ geolocator }: RootState) => geolocator.userLocation;

/** Whether the search with this `queryKey` is pending. */
export const isPlaceSearchPending = (
  { geolocator }: RootState,
  type: ServicesGeoLocator,
  queryKey: object | undefined,
) => {
  const search = geolocator.searches[type];
  return search?.hasFailed === false && search.queryKey === queryKey;
};

/** Ignores the doctors of another facility, which may arrive late. */
export const getHealthFacilitySpecializedDoctors = ({ geolocator }: RootState, facilityCode: string) => {
  const found = geolocator.healthFacilitySpecializationsDoctors;
  return found?.facilityCode === facilityCode ? found.specializations : noDoctors;
};
