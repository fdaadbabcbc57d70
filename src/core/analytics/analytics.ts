import { FooterEvents } from './footer';
import { GenericEvents } from './generic';
import { GeolocatorEvents } from './geolocator';
import { InsuranceEvents } from './insurance';
import { MenuEvents } from './menu';
import { NavigationEvents } from './navigation';
import { NotificationEvents } from './notification';
import { ProfileEvents } from './profile';
import { RequestEvents } from './request';
import { ServiceEvents } from './service';
import { TriggersEvents } from './triggers';
import { UserEvents } from './user';
import { WellnessEvents } from './wellness';

/** Every analytics event, by area of the app. */
export const Analytics = {
  notification: NotificationEvents,
  profile: ProfileEvents,
  service: ServiceEvents,
  insurance: InsuranceEvents,
  geolocator: GeolocatorEvents,
  generic: GenericEvents,
  navigation: NavigationEvents,
  footer: FooterEvents,
  menu: MenuEvents,
  user: UserEvents,
  triggers: TriggersEvents,
  request: RequestEvents,
  wellness: WellnessEvents,
};
