import { NavigationContainerRefContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { listOpenRoutes } from './openRoutes';

/**
 * Runs `end` once when this screen is removed, not when another one covers it. The next screen may already be
 * loading by then, so `end` must cancel only this screen's own work.
 */
export const useOnScreenRemoved = (end: () => void): void => {
  const container = use(NavigationContainerRefContext);
  const key = use(NavigationRouteContext)?.key;
  const onRemoved = useEffectEvent(end);

  useEffect(() => {
    let hasRun = false;
    const runOnce = () => {
      if (!hasRun) onRemoved();
      hasRun = true;
    };
    const stopWatching = container?.addListener('state', () => {
      const isOpen = listOpenRoutes(container.getRootState()).some((route) => route.key === key);
      if (key && !isOpen) runOnce();
    });
    return () => {
      stopWatching?.();
      runOnce();
    };
  }, [container, key]);
};
