import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import type { GeoLocatorState } from '../map/state';

/** The selected type, if it needs a filter before it can be searched and has none. */
export const getMissingFilter = ({ type, filters }: GeoLocatorState) => {
  if (type === kinds.liquidationCenter && !filters.liquidationCenters) return type;
  if (type === kinds.healthFacilities && !filters.healthFacilities) return type;
  return undefined;
};
