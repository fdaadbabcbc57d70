import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/state';
import { getAgentsLoading, getHealthProductsLoading, getNationsListLoading } from '../map/actions';

const lists = {
  agents: getAgentsLoading,
  healthProducts: getHealthProductsLoading,
  nationsList: getNationsListLoading,
} as const;

/** Loads what is chosen from, once a visit: a list may well come back empty. */
export const useSearchLists = () => {
  const { dispatch, getState } = useStore<RootState>();

  useEffect(() => {
    const { geolocator } = getState();
    for (const [name, load] of Object.entries(lists))
      if (geolocator[name as keyof typeof lists].length === 0) dispatch(load());
  }, [dispatch, getState]);
};
