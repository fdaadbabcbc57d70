import type { RootState } from '@/core/state';

export const getAllInsuranceCache = ({ cache }: RootState) => cache.insurance;
export const getCachedAgencies = ({ cache }: RootState) => cache.agencies;
export const getCachedInsurances = ({ cache }: RootState) => cache.insurances;
export const getCachedCharts = ({ cache }: RootState) => cache.charts;
