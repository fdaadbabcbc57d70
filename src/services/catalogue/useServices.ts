import { useEffect, useEffectEvent } from 'react';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import { useUntilLate } from '@/core/useUntilLate';
import { useInsurancesLoadState } from '@/policies/screens/lists/useInsurancesLoadState';
import { useTouchGuardOnChange } from '@/ui/press/TouchGuard';
import { ServicesModel } from './models/services';
import { getServices } from './selectors';
import { useServicesLoad } from './useServicesLoad';

const alwaysAvailable = new ServicesModel();

/**
 * The customer's services, or those that are always available if a response is late or missing. Undefined while they
 * load for the first time. Retries a failed request each time the screen is focused.
 */
export const useServices = () => {
  const load = useServicesLoad();
  const policies = useInsurancesLoadState(true);
  const isLoading = useUntilLate(load.isLoading || policies.isLoading);
  const known = useAppSelector(getServices);
  const services = useLastLoaded(known ?? alwaysAvailable, isLoading);
  const isRetryNeeded = !known && load.hasFailed;
  // A late response may add, move or remove a card under the customer's finger.
  useTouchGuardOnChange(`${services?.items.length} ${isRetryNeeded}`);
  const isOnTop = useIsOnTop();

  const retryIfFailed = useEffectEvent(() => {
    if (load.hasFailed) load.retry();
  });
  useEffect(() => {
    if (isOnTop) retryIfFailed();
  }, [isOnTop]);

  return { services, isRetryNeeded, retry: load.retry };
};
