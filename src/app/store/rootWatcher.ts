import { all, spawn } from 'typed-redux-saga';
import { actionWatcher as registrationWatcher } from '@/access/registration/watcher';
import { actionWatcher as authWatcher } from '@/access/watcher';
import { actionWatcher as openAccidentWatcher } from '@/claims/open/watcher';
import { actionWatcher as bookingWatcher } from '@/health/booking/watcher';
import { actionWatcher as wellnessWatcher } from '@/health/wellness/watcher';
import { actionWatcher as loyaltiesWatcher } from '@/home/loyalty/watcher';
import { actionWatcher as notificationsWatcher } from '@/home/notifications/watcher';
import { actionWatcher as iorpWatcher } from '@/pension/watcher';
import { actionWatcher as insuranceCacheWatcher } from '@/policies/model/cache/watcher';
import { actionWatcher as insurancesWatcher } from '@/policies/model/watcher';
import { actionWatcher as requestsWatcher } from '@/requests/watcher';
import { actionWatcher as servicesWatcher } from '@/services/enabled/watcher';
import { actionWatcher as geolocatorWatcher } from '@/services/map/watcher';
import { actionWatcher as weatherWatcher } from '@/services/weather/watcher';
import { actionWatcher as tooltipsWatcher } from '@/ui/tour/watcher';
import { actionWatcher as mockWatcher } from '../demo/watcher';

const watchers = [
  authWatcher,
  notificationsWatcher,
  servicesWatcher,
  insurancesWatcher,
  requestsWatcher,
  geolocatorWatcher,
  openAccidentWatcher,
  weatherWatcher,
  loyaltiesWatcher,
  registrationWatcher,
  mockWatcher,
  insuranceCacheWatcher,
  wellnessWatcher,
  bookingWatcher,
  tooltipsWatcher,
  iorpWatcher,
];

/** One feature whose watcher fails must not silence the others. */
export function* rootWatcher() {
  yield* all(watchers.map((watcher) => spawn(watcher)));
}
