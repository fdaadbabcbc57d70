import type { RootState } from '@/core/state';
import { areButtonsLoading, getDetailInsuranceMovementsSlice, getOpenPolicy } from './slice';

export const getDetailInsuranceMovements = getDetailInsuranceMovementsSlice;

/** Whether the open policy, and what a refresh of it loads anew, is there. */
export const getInsuranceRefreshDataLoaded = (state: RootState) => {
  const { detail, accidents, agency, documents } = getOpenPolicy(state);
  return !areButtonsLoading(state) && ![detail, accidents, agency, documents].some(({ loading }) => loading);
};
