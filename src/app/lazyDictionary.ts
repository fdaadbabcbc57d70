import { itOpenAccident } from '@/claims/texts/openAccident';
import { appI18n, IT } from '@/core/texts/appI18n';
import { itBooking } from '@/health/texts/booking';
import { itHomeAssistance } from '@/health/texts/homeAssistance';
import { itMenu } from '@/home/texts/menu';
import { itIorp } from '@/pension/texts/iorp';
import { itWft } from '@/policy-changes/texts/wft';
import { itSettings } from '@/profile/texts/settings';
import { itAgency } from '@/requests/texts/agency';
import { itRequests } from '@/requests/texts/requests';
import { itTooltips } from '@/ui/tour/texts/tooltips';

export const lazyTexts = {
  settings: itSettings,
  agency: itAgency,
  booking: itBooking,
  homeAssistance: itHomeAssistance,
  iorp: itIorp,
  menu: itMenu,
  openAccident: itOpenAccident,
  requests: itRequests,
  tooltips: itTooltips,
  wft: itWft,
} as const;

appI18n.register(IT, lazyTexts);
