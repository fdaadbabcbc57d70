import { getTopRoute, isOpen, navigateTo } from '@/core/navigation/navigator';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';

/** Returns what tells of a failure, unless the screen that has asked is left by then. */
export const rememberAsker = () => {
  const asker = getTopRoute()?.name as ScreenName;
  return () => {
    if (isOpen(asker)) navigateTo(Screens.error, { title: localeManager('loyalties.genericError') });
  };
};
