import { put } from 'typed-redux-saga';
import { resetGeolocatorDataAction } from '@/services/map/actions';

/** The facilities that were searched for a booking go with what it was told. */
export function* resetBookingData() {
  yield* put(resetGeolocatorDataAction());
}
