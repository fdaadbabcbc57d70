import { Images } from '@/ui/images';

/** Topics that the customer can switch off for this device. */
export const servicesNotifications = [
  { id: 'PROMOZIONI', name: 'promo', icon: Images.ic_promozioni },
  { id: 'LOYALTY', name: 'loyalty', icon: Images.ic_loyalty },
  { id: 'METEO', name: 'weather', icon: Images.ic_meteo },
] as const;

/** Topics that can only be switched off in the phone's settings. */
export const servicesPreferences = [
  { name: 'expires', icon: Images.ic_rata },
  { name: 'open_accidents', icon: Images.ic_tracking_sinistri },
  { name: 'car_shop', icon: Images.ic_rovix24 },
  { name: 'your_requests', icon: Images.ic_tracking_reqs },
  { name: 'direct_with_reservation', icon: Images.ic_calendario },
  { name: 'call_with_operator', icon: Images.ic_servizio_clienti },
] as const;
