import type { AgencyModel } from '@/access/models/agency';
import type { InsuranceChartModel } from '../charts/insuranceChart';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import * as types from './actionTypes';
import type { CachedInsurance, CacheState } from './state';

export const addInsuranceCacheLoading = (detail: InsuranceDetailModel) =>
  ({ type: types.ADD_INSURANCE_CACHE_LOADING, payload: detail }) as const;

export const addInsuranceCacheSuccess = (details: CacheState['insurance']) =>
  ({ type: types.ADD_INSURANCE_CACHE_SUCCESS, payload: details }) as const;

export const removeFromInsuranceCache = (key: string) =>
  ({ type: types.REMOVE_FROM_INSURANCE_CACHE, payload: key }) as const;

export const cacheAgency = (agency: AgencyModel) => ({ type: types.CACHE_AGENCY, payload: agency }) as const;

export const cacheChart = (payload: { productCode: string; chart: InsuranceChartModel }) =>
  ({ type: types.CACHE_CHART, payload }) as const;

/** A part of a policy's cached data, with its name and the policy key. */
type Fetched = {
  [Key in keyof CachedInsurance]-?: {
    insuranceKey: string;
    key: Key;
    data: NonNullable<CachedInsurance[Key]>;
  };
}[keyof CachedInsurance];

export const cacheInsurance = (payload: Fetched) => ({ type: types.CACHE_INSURANCE, payload }) as const;

export const cacheRemoveInsuranceDetail = (key: string) =>
  ({ type: types.CACHE_REMOVE_INSURANCE_DETAIL, payload: key }) as const;

export const clearCacheInsurances = () => ({ type: types.CLEAR_CACHE_INSURANCES }) as const;
