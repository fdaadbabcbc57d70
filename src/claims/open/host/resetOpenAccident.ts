import { put } from 'typed-redux-saga';
import { resetGeolocatorDataAction } from '@/services/map/actions';

/** Clears the places and car shops that were searched for the claim. */
export function* resetOpenAccident() {
  yield* put(resetGeolocatorDataAction());
}
