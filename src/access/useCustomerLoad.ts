import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { getUserByUserCodeLoadingAction } from './actions/customer';

/** Nobody asks for what a customer has whose own record failed to load. */
const hasCustomerFailed = ({ auth }: RootState) => !!auth.error && !auth.load && !auth.user;

/** How far a load is that begins once the customer's own record is there, and `ask` for beginning it again. */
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
