import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { RESET_GEOLOCATOR_DATA } from '../map/actionTypes';
import type { getServicesSearchGeocode } from './actions';
import type { Place } from './answers';
import { rememberAsker } from './rememberAsker';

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

export function* serviceSearchGeocode({
  payload: { name, callback, onFailure },
  apiParams,
}: ReturnType<typeof getServicesSearchGeocode>) {
  const tellOfFailure = rememberAsker();
  try {
    // A map that is left takes its question along: the next one could ask nothing while it lasts.
    const details = yield* fetchAnswer<Details>(apiParams, {
      auth: false,
      interruptAction: RESET_GEOLOCATOR_DATA,
    });
    callback(readPlace(details), name);
  } catch {
    onFailure?.();
    tellOfFailure();
  }
}
