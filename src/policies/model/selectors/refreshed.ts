import type { RootState } from '@/core/state';
import { areButtonsLoading, getOpenPolicy } from './slice';

/** True if the open policy has loaded, with everything that a refresh reloads. */
export const getInsuranceRefreshDataLoaded = (state: RootState) => {
  const { detail, accidents, agency, documents } = getOpenPolicy(state);
  return !areButtonsLoading(state) && ![detail, accidents, agency, documents].some(({ loading }) => loading);
};
