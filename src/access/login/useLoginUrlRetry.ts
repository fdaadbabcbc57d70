import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/state';
import { onAppState } from '@/platform/appState';
import { onNetworkState } from '@/platform/networkState';
import { getLoginUrlLoading } from '../actions/login';
import { getAuthError } from '../selectors';

/** Retries a failed request for the login URL: without it the customer can't sign in. */
export const useLoginUrlRetry = () => {
  const store = useStore<RootState>();

  const retryIfFailed = useCallback(() => {
    if (getAuthError(store.getState())) store.dispatch(getLoginUrlLoading());
  }, [store]);

  // Runs when the customer closes the error modal, or returns from a sign-up.
  useFocusEffect(retryIfFailed);
  useEffect(() => onAppState((state) => state === 'active' && retryIfFailed()), [retryIfFailed]);
  useEffect(() => onNetworkState(({ isConnected }) => isConnected && retryIfFailed()), [retryIfFailed]);
};
