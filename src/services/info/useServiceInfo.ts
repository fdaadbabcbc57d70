import { useEffect, useEffectEvent, useRef } from 'react';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteParams } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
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
  const isOnTop = useIsOnTop();
  const isExplained = useRef(false);
  const remember = useEffectEvent(() => onExplained?.());

  useEffect(() => {
    if (!isFirstVisit || !isOnTop || isExplained.current) return;
    isExplained.current = true;
    navigateTo(Screens.servicesInfo, { type });
    remember();
  }, [isFirstVisit, isOnTop, type]);
};
