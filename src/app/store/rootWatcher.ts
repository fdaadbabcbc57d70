import { all, spawn } from 'typed-redux-saga';
import { actionWatcher as registrationWatcher } from '@/access/registration/watcher';
import { actionWatcher as authWatcher, logoutWatcher } from '@/access/watcher';
import { actionWatcher as openAccidentWatcher } from '@/claims/open/watcher';
import { actionWatcher as encryptionWatcher } from '@/core/encryption/watcher';
import { restartAtLogout } from '@/core/workers/restartAtLogout';
import { actionWatcher as bookingWatcher } from '@/health/booking/watcher';
import { actionWatcher as partnersWatcher } from '@/health/partners/watcher';
import { actionWatcher as wellnessWatcher } from '@/health/wellness/watcher';
import { actionWatcher as loyaltiesWatcher } from '@/home/loyalty/watcher';
import { actionWatcher as notificationsWatcher } from '@/home/notifications/watcher';
import { actionWatcher as iorpWatcher } from '@/pension/watcher';
import { actionWatcher as insuranceCacheWatcher } from '@/policies/model/cache/watcher';
import { actionWatcher as insurancesWatcher } from '@/policies/model/watcher';
import { actionWatcher as cashAccountWatcher } from '@/policy-changes/cashAccount/watcher';
import { actionWatcher as requestsWatcher } from '@/requests/watcher';
import { actionWatcher as servicesWatcher } from '@/services/catalogue/watcher';
import { actionWatcher as geolocatorWatcher } from '@/services/map/watcher';
import { actionWatcher as placesWatcher } from '@/services/places/watcher';
import { actionWatcher as plateWatcher } from '@/services/plate/watcher';
import { actionWatcher as videoCallWatcher } from '@/services/videoCall/watcher';
import { actionWatcher as weatherWatcher } from '@/services/weather/watcher';
import { actionWatcher as tooltipsWatcher } from '@/ui/tour/watcher';
import { actionWatcher as mockWatcher } from '../demo/watcher';

/** A logout cancels the workers of these watchers, so that no late response reaches the next customer. */
const cancelledAtLogout = [
  authWatcher,
  notificationsWatcher,
  servicesWatcher,
  insurancesWatcher,
  requestsWatcher,
  geolocatorWatcher,
  placesWatcher,
  plateWatcher,
  videoCallWatcher,
  openAccidentWatcher,
  weatherWatcher,
  loyaltiesWatcher,
  registrationWatcher,
  encryptionWatcher,
  mockWatcher,
  insuranceCacheWatcher,
  wellnessWatcher,
  bookingWatcher,
  partnersWatcher,
  iorpWatcher,
  cashAccountWatcher,
];

const keptAfterLogout = [
  logoutWatcher,
  // The tour survives a logout, so a delayed step must still be shown.
  tooltipsWatcher,
];

export function* rootWatcher() {
  yield* spawn(restartAtLogout, ...cancelledAtLogout);
  yield* all(keptAfterLogout.map((watcher) => spawn(watcher)));
}
