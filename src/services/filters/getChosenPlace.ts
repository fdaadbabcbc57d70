import type { PlaceFilter } from '../map/models/filters';
import type { GeoLocatorState } from '../map/state';

/**
 * Place for the filter form: the one of the current filter, or, for the first filter, the place chosen in the
 * search field.
 */
export const getChosenPlace = (
  { selectedLocation, searchLocation }: GeoLocatorState,
  filter: PlaceFilter = { location: selectedLocation, locationString: searchLocation },
): PlaceFilter => ({ location: filter.location, locationString: filter.locationString });
