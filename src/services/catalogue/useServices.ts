import { useEffect, useEffectEvent } from 'react';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import { useInsurancesLoadState } from '@/policies/screens/lists/useInsurancesLoadState';
import { getServices } from './selectors';
import { useServicesLoad } from './useServicesLoad';

/** The customer's services. Retries a failed request each time the screen is focused. */
export const useServices = () => {
  const load = useServicesLoad();
  const policies = useInsurancesLoadState(true);
  const isLoading = load.isLoading || policies.isLoading;
  const services = useLastLoaded(useAppSelector(getServices), isLoading);
  const isOnTop = useIsOnTop();

  const retryIfFailed = useEffectEvent(() => {
    if (load.hasFailed) load.retry();
  });
  useEffect(() => {
    if (isOnTop) retryIfFailed();
  }, [isOnTop]);

  return { services, isLoading: isLoading && !services, retry: load.retry };
};
