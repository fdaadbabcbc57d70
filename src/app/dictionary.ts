import { itAuth } from '@/access/texts/auth';
import { itOpenAccident } from '@/claims/texts/openAccident';
import { appI18n, IT } from '@/core/texts/appI18n';
import { itCommon } from '@/core/texts/it/common';
import { itLoyalties } from '@/core/texts/it/loyalties';
import { itAccessibility } from '@/core/texts/it/accessibility';
import { itBooking } from '@/health/texts/booking';
import { itHomeAssistance } from '@/health/texts/homeAssistance';
import { itMenu } from '@/home/texts/menu';
import { itIorp } from '@/pension/texts/iorp';
import { itInsurances } from '@/policies/model/texts/insurances';
import { itWft } from '@/policy-changes/texts/wft';
import { itSettings } from '@/profile/texts/settings';
import { itProfile } from '@/profile/texts/profile';
import { itAgency } from '@/requests/texts/agency';
import { itRequests } from '@/requests/texts/requests';
import { itServices } from '@/services/texts/services';
import { itTooltips } from '@/ui/tour/texts/tooltips';

export const it = {
  common: itCommon,
  settings: itSettings,
  agency: itAgency,
  auth: itAuth,
  booking: itBooking,
  homeAssistance: itHomeAssistance,
  insurances: itInsurances,
  iorp: itIorp,
  loyalties: itLoyalties,
  menu: itMenu,
  openAccident: itOpenAccident,
  profile: itProfile,
  requests: itRequests,
  services: itServices,
  tooltips: itTooltips,
  accessibility: itAccessibility,
  wft: itWft,
} as const;

appI18n.register(IT, it);
