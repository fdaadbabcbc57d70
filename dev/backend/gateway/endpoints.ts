import { agencyEndpoints } from './access/agency';
import { campaignsEndpoints } from './access/campaigns';
import { customerEndpoints } from './access/customer';
import { loginEndpoints } from './access/login';
import { professionsEndpoints } from './access/professions';
import { profileEndpoints } from './access/profile';
import { recoveryEndpoints } from './access/recovery';
import { registrationEndpoints } from './access/registration';
import { openEndpoints } from './claims/open';
import { encryptionEndpoints } from './encryption';
import type { Endpoints } from './endpoint';
import { bookingEndpoints } from './health/booking';
import { homeEndpoints } from './health/home';
import { partnersEndpoints } from './health/partners';
import { wellnessEndpoints } from './health/wellness';
import { loyaltyEndpoints } from './home/loyalty';
import { notificationsEndpoints } from './home/notifications';
import { questionnaireEndpoints } from './pension/questionnaire';
import { ticketsEndpoints } from './pension/tickets';
import { chartsEndpoints } from './policies/charts';
import { claimsEndpoints } from './policies/claims';
import { detailEndpoints } from './policies/detail';
import { listsEndpoints } from './policies/lists';
import { renewalEndpoints } from './policies/renewal';
import { cashAccountEndpoints } from './policy-changes/cashAccount';
import { accountEndpoints } from './requests/account';
import { appointmentEndpoints } from './requests/appointment';
import { sendingEndpoints } from './requests/sending';
import { uploadsEndpoints } from './requests/uploads';
import { catalogueEndpoints } from './services/catalogue';
import { healthNetworkEndpoints } from './services/healthNetwork';
import { mapEndpoints } from './services/map';
import { plateEndpoints } from './services/plate';
import { videoCallEndpoints } from './services/videoCall';
import { weatherEndpoints } from './services/weather';

/** Endpoints of all features: add the table of a new file here. */
export const endpoints: Endpoints = {
  ...agencyEndpoints,
  ...campaignsEndpoints,
  ...customerEndpoints,
  ...loginEndpoints,
  ...professionsEndpoints,
  ...profileEndpoints,
  ...recoveryEndpoints,
  ...registrationEndpoints,
  ...openEndpoints,
  ...encryptionEndpoints,
  ...bookingEndpoints,
  ...homeEndpoints,
  ...partnersEndpoints,
  ...wellnessEndpoints,
  ...loyaltyEndpoints,
  ...notificationsEndpoints,
  ...questionnaireEndpoints,
  ...ticketsEndpoints,
  ...chartsEndpoints,
  ...claimsEndpoints,
  ...detailEndpoints,
  ...listsEndpoints,
  ...renewalEndpoints,
  ...cashAccountEndpoints,
  ...accountEndpoints,
  ...appointmentEndpoints,
  ...sendingEndpoints,
  ...uploadsEndpoints,
  ...catalogueEndpoints,
  ...healthNetworkEndpoints,
  ...mapEndpoints,
  ...plateEndpoints,
  ...videoCallEndpoints,
  ...weatherEndpoints,
};
