import { useCustomerLoad } from '@/access/useCustomerLoad';
import { useAppSelector } from '@/core/state';
import { getAccidentsByUserLoadingAction } from '@/policies/model/actions';

export const useAccidentsLoadState = () => {
  const load = useAppSelector(({ insurances }) => insurances.loadAccidents);
  const error = useAppSelector(({ insurances }) => insurances.errorAccidents);
  return useCustomerLoad({ load, error: error ?? false }, getAccidentsByUserLoadingAction);
};
