import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getTopRoute, isOpen } from '@/core/navigation/navigator';
import type { ScreenName } from '@/core/navigation/screens';
import {
  getServicesAddressLookupErrorAction,
  type getServicesAddressLookupLoadingAction,
  getServicesAddressLookupSuccessAction,
} from './actions';
import { showPlacesError } from './showPlacesError';

interface Found {
  status: string;
  results?: { formatted_address: string }[];
  plus_code?: { compound_code?: string };
}

/** Without a street, the maps service sends a plus code followed by the town: keep the town. */
const readAddress = ({ status, results = [], plus_code }: Found) => {
  const isNamed = status !== 'ZERO_RESULTS' && results.length > 0;
  const address = isNamed
    ? results[0].formatted_address
    : plus_code?.compound_code?.split(' ').slice(1).join(' ');
  if (status === 'UNKNOWN_ERROR' || !address) throw new Error('The position has no address');
  return address;
};

export function* servicesAddressLookup({
  apiParams,
}: ReturnType<typeof getServicesAddressLookupLoadingAction>) {
  const originScreen = getTopRoute()?.name as ScreenName;
  try {
    const found = yield* fetchOrThrow<Found>(apiParams, { auth: false });
    yield* put(getServicesAddressLookupSuccessAction(readAddress(found)));
  } catch {
    if (isOpen(originScreen)) showPlacesError();
    yield* put(getServicesAddressLookupErrorAction());
  }
}
