import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';

/** Shows that the agency is still handling an earlier request of this name. */
export const showRequestAlreadyMade = (name: string) => {
  const text = localeManager('loyalties.service_request_in_progress');
  navigateTo(Screens.requestAlreadyMadeModal, {
    description: text.replace('{service_type}', () => `"${name}"`),
  });
};
