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
 * Resets a persisted slice at logout. Must run inside `persistReducer`, which writes only what its own
 * reducer changes.
 */
const resetOnLogout =
  <State>(
    reducer: (state: State | undefined, action: UnknownAction) => State,
    empty: (state: State) => State,
  ) =>
  (state: State | undefined, action: UnknownAction) =>
    reducer(state && action.type === DO_LOGOUT_SUCCESS ? empty(state) : state, action);

/**
 * Saved on the phone, and kept after a logout: `resetOnLogout` removes what belongs to the customer. Other slices
 * start anew.
 */
const persisted = {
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
  auth: authReducer,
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
  ...persisted,
}) as unknown as (state: Partial<Slices> | undefined, action: UnknownAction) => Slices;

const afterLogout = (state: Slices): Partial<Slices> => {
  const { isFontScaling, mfa } = state.auth;
  const { isEnabledFromRemote } = mfa;
  const kept = Object.entries(state).filter(([name]) => name in persisted);
  return {
    ...Object.fromEntries(kept),
    auth: {
      ...authInitialState,
      inLogout: true,
      isFontScaling,
      mfa: { ...authInitialState.mfa, isEnabledFromRemote },
    },
  };
};

export const rootReducer: Reducer<Slices, UnknownAction> = (state, action) =>
  slices(action.type === DO_LOGOUT_SUCCESS && state ? afterLogout(state) : state, action);
