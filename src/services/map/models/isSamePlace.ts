import type { Coordinates } from './serviceMapItem';

export const isSamePlace = (place: Coordinates, other?: Coordinates) =>
  place.lat === other?.lat && place.lng === other.lng;
