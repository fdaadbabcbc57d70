import { useFocusEffect } from '@react-navigation/native';
import { useRetryOnReconnect } from '@/core/useRetryOnReconnect';
import { getLoginUrlLoading } from '../actions/login';
import { getAuthError } from '../selectors';

/** Retries a failed request for the login URL: without it the customer can't sign in. */
export const useLoginUrlRetry = () => {
  const retry = useRetryOnReconnect(getAuthError, getLoginUrlLoading);

  // Runs when the customer closes the error modal, or returns from a sign-up.
  useFocusEffect(retry);
};
