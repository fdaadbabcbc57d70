import { useEffect, useEffectEvent } from 'react';
import { onAppState } from '@/platform/appState';
import { onNetworkState } from '@/platform/networkState';

/** Calls back when the phone is connected again, and when the customer returns to the app. */
export const useReconnect = (onReconnect: () => void) => {
  const report = useEffectEvent((isBack: boolean | null) => {
    if (isBack) onReconnect();
  });

  useEffect(() => onAppState((state) => report(state === 'active')), []);
  useEffect(() => onNetworkState(({ isConnected }) => report(isConnected)), []);
};
