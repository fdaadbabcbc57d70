/*
 * Joins the two flags of the services slice with the action that requests them, and leaves the
 * loading and retry logic to `useCustomerLoad`.
 */
import { useCustomerLoad } from '@/access/useCustomerLoad';
import { useAppSelector } from '@/core/state';
import { getServicesLoading } from './actions';
import { areServicesLoading, haveServicesFailed } from './selectors';

/** Loading state and retry of the customer's services. */
export const useServicesLoad = () => {
  const load = useAppSelector(areServicesLoading);
  const error = useAppSelector(haveServicesFailed);
  return useCustomerLoad({ load, error }, getServicesLoading);
};
