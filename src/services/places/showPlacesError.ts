import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';

export const showPlacesError = () =>
  navigateTo(Screens.error, { title: localeManager('loyalties.genericError') });
