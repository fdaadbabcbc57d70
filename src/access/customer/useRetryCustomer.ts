import { useStore } from 'react-redux';
import type { RootState } from '@/core/state';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { isLoadPending } from '../loads/selectors';

/**
 * Returns a function that loads the customer's record again. While it's pending, it may only be slow: another request
 * replaces it only once it's late.
 */
export const useRetryCustomer = () => {
  const store = useStore<RootState>();
  return () => {
    if (!isLoadPending(store.getState(), 'customer')) store.dispatch(getUserByUserCodeLoadingAction());
  };
};
