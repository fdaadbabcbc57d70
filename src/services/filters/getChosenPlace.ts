import type { PlaceFilter } from '../map/models/filters';
import type { GeoLocatorState } from '../map/state';

/** The search field moves a filter by itself, once there is one; only the first one takes what has been chosen before. */
export const getChosenPlace = (
  { selectedLocation, searchLocation }: GeoLocatorState,
  filter: PlaceFilter = { location: selectedLocation, locationString: searchLocation },
): PlaceFilter => ({ location: filter.location, locationString: filter.locationString });
