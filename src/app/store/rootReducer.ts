import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import { authReducer } from '@/access/reducer';
import { registrationReducer } from '@/access/registration/reducer';
import { authInitialState } from '@/access/state';
import { accidentReducer } from '@/claims/open/reducer';
import { mockReducer } from '@/core/demo/reducer';
import { DO_LOGOUT_SUCCESS } from '@/core/session';
import { bookingReducer } from '@/health/booking/reducer';
import { wellnessReducer } from '@/health/wellness/reducer';
import { loyaltiesReducer } from '@/home/loyalty/reducer';
import { notificationsReducer } from '@/home/notifications/reducer';
import { notificationsInitialState } from '@/home/notifications/state';
import { iorpReducer } from '@/pension/reducer';
import { cacheReducer } from '@/policies/model/cache/reducer';
import { insurancesReducer } from '@/policies/model/reducer';
import { attemptsTransform } from '@/policies/model/renewal/attempts/transform';
import { insurancesInitialState } from '@/policies/model/state';
import { requestReducer } from '@/requests/reducer';
import { requestsInitialState } from '@/requests/state';
import { servicesReducer } from '@/services/catalogue/reducer';
import { requestReducer as geolocatorReducer } from '@/services/map/reducer';
import { weatherReducer } from '@/services/weather/reducer';
import { tooltipsReducer, walkthroughReducer } from '@/ui/tour/reducer';
import { tooltipsTransform } from '@/ui/tour/state';
import { withPersist, encryptTransform } from './persistence';
import type { Slices } from './state';

/**
 * Resets a slice at a logout. If the slice is saved on the phone, `withPersist` must wrap this, as it only saves
 * what its own reducer changes.
 */
const resetOnLogout =
  <State>(
    reducer: (state: State | undefined, action: UnknownAction) => State,
    empty: (state: State) => State,
  ) =>
  (state: State | undefined, action: UnknownAction) =>
    reducer(state && action.type === DO_LOGOUT_SUCCESS ? empty(state) : state, action);

/**
 * After a logout, these slices keep what `resetOnLogout` doesn't reset, and all others start anew. Slices with
 * `withPersist` must be here, or they are no longer saved on the phone after a logout.
 */
const keptAfterLogout = {
  auth: resetOnLogout(authReducer, ({ isFontScaling, mfa: { isEnabledFromRemote } }) => ({
    ...authInitialState,
    inLogout: true,
    isFontScaling,
    mfa: { ...authInitialState.mfa, isEnabledFromRemote },
  })),
  insurances: withPersist(
    {
      key: 'insurances',
      version: 1,
      whitelist: ['lastSeenSuspensionExpiryDate', 'attempts'],
      transforms: [attemptsTransform, encryptTransform],
    },
    resetOnLogout(insurancesReducer, ({ attempts }) => ({ ...insurancesInitialState, attempts })),
  ),
  notifications: withPersist(
    { key: 'notifications', whitelist: ['recipient'], transforms: [encryptTransform] },
    resetOnLogout(notificationsReducer, ({ recipient }) => ({ ...notificationsInitialState, recipient })),
  ),
  request: withPersist(
    { key: 'request', whitelist: ['localRequestsStatus', 'isResponseMissing'] },
    resetOnLogout(requestReducer, ({ localRequestsStatus, isResponseMissing }) => ({
      ...requestsInitialState,
      localRequestsStatus,
      isResponseMissing,
    })),
  ),
  tooltips: withPersist(
    { key: 'tooltips', blacklist: ['iorpAlerts'], transforms: [tooltipsTransform, encryptTransform] },
    tooltipsReducer,
  ),
  walkthrough: withPersist(
    { key: 'walkthroughs', version: 1, blacklist: ['canStart'], transforms: [encryptTransform] },
    walkthroughReducer,
  ),
};

const slices = combineReducers({
  services: servicesReducer,
  geolocator: geolocatorReducer,
  openAccident: accidentReducer,
  loyalties: loyaltiesReducer,
  weather: weatherReducer,
  registration: registrationReducer,
  cache: cacheReducer,
  wellness: wellnessReducer,
  booking: bookingReducer,
  iorp: iorpReducer,
  mock: mockReducer,
  ...keptAfterLogout,
}) as unknown as (state: Partial<Slices> | undefined, action: UnknownAction) => Slices;

const afterLogout = (state: Slices): Partial<Slices> =>
  Object.fromEntries(Object.entries(state).filter(([name]) => name in keptAfterLogout));

export const rootReducer: Reducer<Slices, UnknownAction> = (state, action) =>
  slices(action.type === DO_LOGOUT_SUCCESS && state ? afterLogout(state) : state, action);
