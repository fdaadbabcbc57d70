import type { Position } from '../permissions/position';

/** Converts a position to the format of the phone's map. */
export const toLatLng = ({ lat, lng }: Position) => ({ latitude: lat, longitude: lng });
