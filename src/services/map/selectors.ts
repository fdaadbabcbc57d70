import type { RootState } from '@/core/state';

const noDoctors: never[] = [];

export const getGeolocator = ({ geolocator }: RootState) => geolocator;
export const getGeolocatorType = ({ geolocator }: RootState) => geolocator.type;
export const getUserLocation = ({ geolocator }: RootState) => geolocator.userLocation;

/** Ignores the doctors of another facility, which may arrive late. */
export const getHealthFacilitySpecializedDoctors = ({ geolocator }: RootState, facilityCode: string) => {
  const found = geolocator.healthFacilitySpecializationsDoctors;
  return found?.facilityCode === facilityCode ? found.specializations : noDoctors;
};
