import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { RESET_GEOLOCATOR_DATA } from '../map/actionTypes';
import type { getServicesSearchGeocode } from './actions';
import { STOP_SERVICES_SEARCH_GEOCODE } from './actionTypes';
import type { Place } from './place';
import { showPlacesError } from './showPlacesError';

interface Details {
  result?: {
    geometry?: { location?: { lat?: number; lng?: number } };
    address_components?: { types: string[]; short_name: string }[];
  };
}

const readPlace = ({ result }: Details): Place => {
  const { lat, lng } = result?.geometry?.location ?? {};
  if (lat === undefined || lng === undefined) throw new Error('The place lies nowhere');
  const code = result?.address_components?.find(({ types }) => types.includes('postal_code'));
  return { lat, lng, cap: code?.short_name ?? '' };
};

/**
 * Actions that cancel a running lookup. Needed because the watcher drops new lookups while one is running.
 */
const stops: string[] = [STOP_SERVICES_SEARCH_GEOCODE, RESET_GEOLOCATOR_DATA];

export function* serviceSearchGeocode({
  payload: { name, callback, onPendingChange },
  apiParams,
}: ReturnType<typeof getServicesSearchGeocode>) {
  onPendingChange?.(true);
  try {
    const details = yield* fetchOrThrow<Details>(apiParams, {
      auth: false,
      interruptAction: ({ type }) => stops.includes(type),
    });
    callback(readPlace(details), name);
  } catch {
    showPlacesError();
  } finally {
    onPendingChange?.(false);
  }
}
