import { NavigationContainerRefContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { listOpenRoutes } from './openRoutes';

/**
 * Runs `end` once, at the moment when this screen is left for good, whichever way; not when another one covers it.
 * A phone unmounts the screen only after it has moved out of sight. The next screen may have begun by then, so `end`
 * names what it ends: this policy's load, not any.
 */
export const useOnScreenRemoved = (end: () => void): void => {
  const container = use(NavigationContainerRefContext);
  const key = use(NavigationRouteContext)?.key;
  const leave = useEffectEvent(end);

  useEffect(() => {
    let isLeft = false;
    const leaveOnce = () => {
      if (!isLeft) leave();
      isLeft = true;
    };
    const stopWatching = container?.addListener('state', () => {
      const isOpen = listOpenRoutes(container.getRootState()).some((route) => route.key === key);
      if (key && !isOpen) leaveOnce();
    });
    return () => {
      stopWatching?.();
      leaveOnce();
    };
  }, [container, key]);
};
