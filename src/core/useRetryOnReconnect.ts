import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import type { RootState } from '@/core/state';
import { useReconnect } from './useReconnect';

/**
 * Retries a failed request when the phone is connected again, and when the customer returns to the app. The
 * returned function retries it at once.
 */
export const useRetryOnReconnect = (
  hasFailed: (state: RootState) => boolean,
  request: () => UnknownAction,
) => {
  const store = useStore<RootState>();

  const retry = useCallback(() => {
    if (hasFailed(store.getState())) store.dispatch(request());
  }, [store, hasFailed, request]);
  useReconnect(retry);

  return retry;
};
