import { useEffect, useEffectEvent } from 'react';
import { isInBackground, onAppState } from '@/platform/lifecycle/appState';
import { onNetworkState } from '@/platform/network/networkState';

/**
 * Calls back when the phone is connected again, and when the customer returns to the app. In the background,
 * calls would prolong the session of an absent customer.
 */
export const useReconnect = (onReconnect: () => void) => {
  const report = useEffectEvent((isBack: boolean) => {
    if (isBack && !isInBackground()) onReconnect();
  });

  useEffect(() => onAppState((state) => report(state === 'active')), []);
  useEffect(() => {
    let wasConnected = false;
    return onNetworkState(({ isConnected, isInternetReachable }) => {
      // Some networks block the check behind `isInternetReachable`, so a new connection counts without it.
      report(isConnected === true && (!wasConnected || isInternetReachable !== false));
      wasConnected = isConnected === true;
    });
  }, []);
};
