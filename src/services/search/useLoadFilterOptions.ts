import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/state';
import { getInsurancesActiveState } from '@/policies/model/selectors/slice';
import { getAgentsLoading, getHealthProductsLoading, getNationsListLoading } from '../map/actions';

/** Loads what is chosen from, once a visit: a list may well come back empty. */
export const useLoadFilterOptions = () => {
  const { dispatch, getState } = useStore<RootState>();
  const arePoliciesComing = useAppSelector(getInsurancesActiveState).load;

  useEffect(() => {
    const { agents, nationsList } = getState().geolocator;
    if (agents.length === 0) dispatch(getAgentsLoading());
    if (nationsList.length === 0) dispatch(getNationsListLoading());
  }, [dispatch, getState]);

  // Whoever has health policies chooses among theirs.
  useEffect(() => {
    const { healthProducts } = getState().geolocator;
    if (!arePoliciesComing && healthProducts.length === 0) dispatch(getHealthProductsLoading());
  }, [dispatch, getState, arePoliciesComing]);
};
