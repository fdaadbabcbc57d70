import type { Position } from '../position';

/** A position as the phone's map takes it. */
export const toLatLng = ({ lat, lng }: Position) => ({ latitude: lat, longitude: lng });
