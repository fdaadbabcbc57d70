import { navigateTo } from '@/core/navigation/navigator';
import type { RouteParams } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useOnceOnTop } from '@/core/navigation/useOnceOnTop';
import { useHeaderInfo } from '@/ui/header/useHeaderInfo';
import { explanations } from './explanations';

/**
 * Adds an info button to the header of a service's screen. At the first visit the explanation opens
 * automatically; `onExplained` can store that.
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
