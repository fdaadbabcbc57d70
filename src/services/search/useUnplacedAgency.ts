import { useEffect, useRef } from 'react';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppSelector } from '@/core/state';
import { getGeolocator } from '../map/selectors';

/**
 * Opens the details of the chosen agent's agency if it has no position, and so no marker to press. Once for
 * each choice.
 */
export const useUnplacedAgency = () => {
  const isOnTop = useIsOnTop();
  const { type, filters, agentAgencies } = useAppSelector(getGeolocator);
  const lastOpened = useRef<object>(undefined);

  useEffect(() => {
    if (!isOnTop || type !== ServicesGeoLocator.agent || !agentAgencies) return;
    const { items, queryKey } = agentAgencies;
    if (queryKey !== filters.agents || queryKey === lastOpened.current) return;
    const service = items.find(({ location }) => !location);
    if (!service) return;
    lastOpened.current = queryKey;
    navigateTo(Screens.serviceDetail, { service });
  }, [isOnTop, type, filters.agents, agentAgencies]);
};
