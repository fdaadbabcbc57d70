import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import type { GeoLocatorState } from '../map/state';

/** The kind that is searched, if it waits until the customer has said more. */
export const getMissingFilter = ({ type, filters }: GeoLocatorState) => {
  if (type === kinds.liquidationCenter && !filters.liquidationCenters) return type;
  if (type === kinds.healthFacilities && !filters.healthFacilities) return type;
  return undefined;
};
