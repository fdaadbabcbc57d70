import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/state';
import { onAppState } from '@/platform/appState';
import { onNetworkState } from '@/platform/networkState';
import { getLoginUrlLoading } from '../actions/login';
import { getAuthError } from '../selectors';

/** Nobody signs in without the provider's address: one that couldn't be loaded is asked for again. */
export const useLoginUrlRetry = () => {
  const store = useStore<RootState>();

  const retryIfFailed = useCallback(() => {
    if (getAuthError(store.getState())) store.dispatch(getLoginUrlLoading());
  }, [store]);

  // The customer has closed the error, or has come back from a sign-up.
  useFocusEffect(retryIfFailed);
  useEffect(() => onAppState((state) => state === 'active' && retryIfFailed()), [retryIfFailed]);
  useEffect(() => onNetworkState(({ isConnected }) => isConnected && retryIfFailed()), [retryIfFailed]);
};
