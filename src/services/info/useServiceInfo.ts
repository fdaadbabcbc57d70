import { navigateTo } from '@/core/navigation/navigator';
import type { RouteParams } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useOnceOnTop } from '@/core/navigation/useOnceOnTop';
import { useHeaderInfo } from '@/ui/header/useHeaderInfo';
import { explanations } from './explanations';

/**
 * Gives the screen of a service a button that explains it. At a first visit the explanation comes by itself, once;
 * `onExplained` may remember that.
 */
export const useServiceInfo = (
  type: RouteParams['ServicesInfo']['type'],
  isFirstVisit: boolean,
  onExplained?: () => void,
) => {
  useHeaderInfo(explanations[type].subject, () => navigateTo(Screens.servicesInfo, { type }));
  useOnceOnTop(isFirstVisit, () => {
    navigateTo(Screens.servicesInfo, { type });
    onExplained?.();
  });
};
