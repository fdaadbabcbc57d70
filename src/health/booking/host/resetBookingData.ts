import { put } from 'typed-redux-saga';
import { resetGeolocatorDataAction } from '@/services/map/actions';

/** Also resets the geolocator, which holds the facilities of the booking. */
export function* resetBookingData() {
  yield* put(resetGeolocatorDataAction());
}
