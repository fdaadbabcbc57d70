import { put } from 'typed-redux-saga';
import { resetGeolocatorDataAction } from '@/services/map/actions';

/** The places and car shops that were searched for a claim go with it. */
export function* resetOpenAccident() {
  yield* put(resetGeolocatorDataAction());
}
