import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { useRetryCustomer } from './customer/useRetryCustomer';

/** Data that depends on the customer record is never requested if the record failed to load. */
const hasCustomerFailed = ({ auth }: RootState) => !!auth.error && !auth.load && !auth.user;

/**
 * Loading state of data that is requested only after the customer record. If the record itself failed, the
 * data counts as failed too, and a retry reloads the record.
 */
export const useCustomerLoad = (
  { load, error }: { load: boolean; error: boolean },
  reload: () => { type: string },
) => {
  const dispatch = useAppDispatch();
  const retryCustomer = useRetryCustomer();
  const customerFailed = useAppSelector(hasCustomerFailed);

  return {
    isLoading: load && !customerFailed,
    hasFailed: error || customerFailed,
    retry: () => {
      if (customerFailed) retryCustomer();
      else dispatch(reload());
    },
  };
};
