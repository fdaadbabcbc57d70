import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { getUserByUserCodeLoadingAction } from './actions/customer';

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
  const customerFailed = useAppSelector(hasCustomerFailed);

  return {
    isLoading: load && !customerFailed,
    hasFailed: error || customerFailed,
    retry: () => {
      dispatch(customerFailed ? getUserByUserCodeLoadingAction() : reload());
    },
  };
};
