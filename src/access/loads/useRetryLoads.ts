import { useEffectEvent, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/state';
import { useReconnect } from '@/core/useReconnect';
import type { LoadName } from './loads';
import { getRetries, hasLoadFailed } from './selectors';

/** Returns a function that sends those requests again that have failed or are late. */
export const useRetryLoads = (names?: LoadName[]) => {
  const store = useStore<RootState>();
  return () => getRetries(store.getState(), names).forEach((request) => store.dispatch(request));
};

/**
 * Reloads what this screen needs, if that had failed. Without the customer's record, it reloads only that: the other
 * requests follow.
 */
export const useRetryOnOpen = (...names: LoadName[]) => {
  const hasCustomer = useAppSelector(({ auth }) => auth.user !== undefined);
  const needed: LoadName[] = hasCustomer ? names : ['customer'];
  const retry = useRetryLoads(needed);
  const retryFirst = useEffectEvent(retry);

  // In a layout effect, so that the old error doesn't show for a moment.
  useLayoutEffect(() => void retryFirst(), []);
  return { retry, hasFailed: useAppSelector((state) => needed.some((name) => hasLoadFailed(state, name))) };
};

export const useRetryLoadsOnReconnect = () => useReconnect(useRetryLoads());
