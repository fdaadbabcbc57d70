import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/state';
import { getInsurancesActiveState } from '@/policies/model/selectors/slice';
import { getAgentsLoading, getHealthProductsLoading, getNationsListLoading } from '../map/actions';

/** Loads the options of the filter forms once per visit: an empty list may be the right response. */
export const useLoadFilterOptions = () => {
  const { dispatch, getState } = useStore<RootState>();
  const arePoliciesLoading = useAppSelector(getInsurancesActiveState).load;

  useEffect(() => {
    const { agents, nationsList } = getState().geolocator;
    if (agents.length === 0) dispatch(getAgentsLoading());
    if (nationsList.length === 0) dispatch(getNationsListLoading());
  }, [dispatch, getState]);

  // Wait for the policies: the products are filtered by them.
  useEffect(() => {
    const { healthProducts } = getState().geolocator;
    if (!arePoliciesLoading && healthProducts.length === 0) dispatch(getHealthProductsLoading());
  }, [dispatch, getState, arePoliciesLoading]);
};
