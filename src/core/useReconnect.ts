import { useEffect, useEffectEvent } from 'react';
import { isInBackground, onAppState } from '@/platform/appState';
import { onNetworkState } from '@/platform/networkState';

/**
 * Calls back when the phone is connected again, and when the customer returns to the app. In the background,
 * calls would prolong the session of an absent customer.
 */
export const useReconnect = (onReconnect: () => void) => {
  const report = useEffectEvent((isBack: boolean) => {
    if (isBack && !isInBackground()) onReconnect();
  });

  useEffect(() => onAppState((state) => report(state === 'active')), []);
  // Some networks block the check behind `isInternetReachable`.
  useEffect(() => onNetworkState(({ isConnected }) => report(isConnected === true)), []);
};
