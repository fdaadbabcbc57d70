import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useKept } from '@/core/useKept';
import { getInsurancesActiveState } from '@/policies/model/selectors/slice';
import { useIsOnTop } from '@/ui/tour/useIsOnTop';
import { getServicesLoading } from './actions';
import { areServicesLoading, getServices, haveServicesFailed } from './selectors';

/** The customer's services, for a screen that shows them. Each time that it is opened it asks for those that failed. */
export const useServices = () => {
  const dispatch = useAppDispatch();
  const areListsLoading = useAppSelector(getInsurancesActiveState).load;
  const isLoading = useAppSelector(areServicesLoading) || areListsLoading;
  const services = useKept(useAppSelector(getServices), isLoading);
  const hasFailed = useAppSelector(haveServicesFailed);
  const isOnTop = useIsOnTop();

  const askAgain = useEffectEvent(() => {
    if (hasFailed) dispatch(getServicesLoading());
  });
  useEffect(() => {
    if (isOnTop) askAgain();
  }, [isOnTop]);

  return { services, isLoading: isLoading && !services };
};
