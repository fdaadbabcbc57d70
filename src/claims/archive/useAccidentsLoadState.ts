import { useCustomerLoad } from '@/access/useCustomerLoad';
import { useAppSelector } from '@/core/state';
import { getAccidentsByUserLoadingAction } from '@/policies/model/actions';

/** How far the list of all the customer's claims is. */
export const useAccidentsLoadState = () => {
  const load = useAppSelector(({ insurances }) => insurances.loadAccidents);
  const error = useAppSelector(({ insurances }) => insurances.errorAccidents);
  return useCustomerLoad({ load, error: error ?? false }, getAccidentsByUserLoadingAction);
};
