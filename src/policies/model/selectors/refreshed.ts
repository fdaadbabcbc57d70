import type { RootState } from '@/core/state';
import { areButtonsLoading, getOpenPolicy } from './slice';

/** Whether the open policy, and what a refresh of it loads anew, is there. */
export const getInsuranceRefreshDataLoaded = (state: RootState) => {
  const { detail, accidents, agency, documents } = getOpenPolicy(state);
  return !areButtonsLoading(state) && ![detail, accidents, agency, documents].some(({ loading }) => loading);
};
