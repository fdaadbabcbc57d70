import type { PersistPartial } from 'redux-persist/es/persistReducer';
import type { AuthState } from '@/access/state';
import type { RegistrationState } from '@/access/registration/state';
import type { OpenAccidentState } from '@/claims/open/state';
import type { MockState } from '@/core/demo/state';
import type { BookingState } from '@/health/booking/state';
import type { WellnessState } from '@/health/wellness/state';
import type { LoyaltiesState } from '@/home/loyalty/state';
import type { NotificationsState } from '@/home/notifications/state';
import type { IorpState } from '@/pension/state';
import type { CacheState } from '@/policies/model/cache/state';
import type { InsurancesState } from '@/policies/model/state';
import type { RequestsState } from '@/requests/state';
import type { ServicesState } from '@/services/catalogue/state';
import type { GeoLocatorState } from '@/services/map/state';
import type { WeatherState } from '@/services/weather/state';
import type { TooltipsState, WalkthroughState } from '@/ui/tour/state';

/** State of the app, with one slice per feature. */
export interface Slices {
  auth: AuthState;
  notifications: NotificationsState;
  services: ServicesState;
  geolocator: GeoLocatorState;
  openAccident: OpenAccidentState;
  loyalties: LoyaltiesState;
  weather: WeatherState;
  registration: RegistrationState;
  cache: CacheState;
  wellness: WellnessState;
  booking: BookingState;
  iorp: IorpState;
  mock: MockState;
  insurances: InsurancesState;
  request: RequestsState;
  tooltips: TooltipsState;
  walkthrough: WalkthroughState;
}

/** The slices, and whether their persisted fields have been restored. */
export type RootState = Slices & Partial<PersistPartial>;
