import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
import { cacheInitialState, type CacheState } from './state';

/** Existing entries are never overwritten, only removed. */
export const cacheReducer = createReducer<CacheState, ActionsOf<typeof actions>>(cacheInitialState, {
  ADD_INSURANCE_CACHE_SUCCESS: (insurance) => ({ insurance }),

  CACHE_AGENCY: (agency, state) => {
    const { agencyCode } = agency;
    if (!agencyCode || state.agencies[agencyCode]) return state;
    return { agencies: { ...state.agencies, [agencyCode]: agency } };
  },

  CACHE_CHART: ({ productCode, chart }, state) =>
    state.charts[productCode] ? state : { charts: { ...state.charts, [productCode]: chart } },

  CACHE_INSURANCE: ({ insuranceKey, key, data }, state) => {
    const cached = state.insurances[insuranceKey];
    if (cached?.[key]) return state;
    return { insurances: { ...state.insurances, [insuranceKey]: { ...cached, [key]: data } } };
  },

  CACHE_REMOVE_INSURANCE_DETAIL: (key, { insurances }) => ({
    insurances: { ...insurances, [key]: { ...insurances[key], detail: undefined } },
  }),

  CLEAR_CACHE_INSURANCES: () => ({ insurance: undefined, insurances: {} }),
});
