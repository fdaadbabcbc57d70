import type { RootState } from '@/core/state';

const noDoctors: never[] = [];

export const getGeolocator = ({ geolocator }: RootState) => geolocator;
export const getGeolocatorType = ({ geolocator }: RootState) => geolocator.type;
export const getUserLocation = ({ geolocator }: RootState) => geolocator.userLocation;

/** Of this facility: those of another one may come late. */
export const getHealthFacilitySpecializedDoctors = ({ geolocator }: RootState, facilityCode: string) => {
  const found = geolocator.healthFacilitySpecializationsDoctors;
  return found?.facilityCode === facilityCode ? found.specializations : noDoctors;
};
