import { useEffect, useEffectEvent } from 'react';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppSelector } from '@/core/state';
import { useKept } from '@/core/useKept';
import { useListLoad } from '@/policies/screens/lists/useListLoad';
import { getServices } from './selectors';
import { useServicesLoad } from './useServicesLoad';

/** The customer's services, for a screen that shows them. Each time that it is opened it asks for those that failed. */
export const useServices = () => {
  const load = useServicesLoad();
  const policies = useListLoad(true);
  const isLoading = load.isLoading || policies.isLoading;
  const services = useKept(useAppSelector(getServices), isLoading);
  const isOnTop = useIsOnTop();

  const askAgain = useEffectEvent(() => {
    if (load.hasFailed) load.loadAgain();
  });
  useEffect(() => {
    if (isOnTop) askAgain();
  }, [isOnTop]);

  return { services, isLoading: isLoading && !services, loadAgain: load.loadAgain };
};
