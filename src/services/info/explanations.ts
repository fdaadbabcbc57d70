/*
 * Holds the content of the explanations as text keys and image names, not as finished texts.
 * `useServiceInfo` takes the header label from here and `ServicesInfo` the rest, both by service
 * type. The record is typed by the route parameter, so a type added there does not compile until
 * it has an entry here.
 */
import { ServiceType } from '@/core/kinds/serviceType';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { TextKey } from '@/core/texts/textKey';
import type { ImageKey } from '@/ui/images';
import type { TooltipsInfo } from '@/ui/tour/state';

interface Explanation {
  /** Accessibility label of the header button that opens the explanation. */
  subject: TextKey;
  /**
   * Name of an entry in `Images`, looked up when the page renders.
   */
  icon: ImageKey;
  title: TextKey;
  /**
   * Introduction above the steps; medicine does without one.
   */
  text?: TextKey;
  steps: TextKey[];
  /** Flag that is stored when the customer confirms the explanation. */
  flag?: TooltipsInfo;
}

/**
 * Home assistance has no flag, so confirming it stores nothing. A screen can record such a visit
 * through `onExplained` of `useServiceInfo`.
 */
export const explanations: Record<RouteParams['ServicesInfo']['type'], Explanation> = {
  [ServiceType.accidentHealth]: {
    subject: 'accessibility.info_health_service_info',
    icon: 'ic_sinistro_salute',
    title: 'services.accidentHealth.howRefundHealthWorks',
    text: 'services.accidentHealth.howRefundHealthWorksSubtitle',
    steps: [
      'services.accidentHealth.accidentHealthInfo_1',
      'services.accidentHealth.accidentHealthInfo_2',
      'services.accidentHealth.accidentHealthInfo_3',
    ],
    flag: 'accident',
  },
  [ServiceType.medicine]: {
    subject: 'accessibility.info_medicine_info',
    icon: 'ic_telemedicina',
    title: 'services.medicine.howWorksMedicine',
    steps: ['services.medicine.medicineInfo_1', 'services.medicine.medicineInfo_2'],
    flag: 'medicine',
  },
  [ServiceType.homeAssistance]: {
    subject: 'accessibility.info_home_insurances_info',
    icon: 'ic_booking_home',
    title: 'homeAssistance.services_info_home_assistance_title',
    text: 'homeAssistance.services_info_home_assistance_subtitle',
    steps: [
      'homeAssistance.services_info_home_assistance_info_point_1',
      'homeAssistance.services_info_home_assistance_info_point_2',
      'homeAssistance.services_info_home_assistance_info_point_3',
    ],
  },
};
