import { useStore } from 'react-redux';
import type { RootState } from '@/core/state';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { isLoadPending } from '../loads/selectors';

/**
 * Returns a function that loads the customer's record again. It does nothing until a pending request is late: a new
 * one would replace it, although its response may only be slow.
 */
export const useRetryCustomer = () => {
  const store = useStore<RootState>();
  return () => {
    if (!isLoadPending(store.getState(), 'customer')) store.dispatch(getUserByUserCodeLoadingAction());
  };
};
