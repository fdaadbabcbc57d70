import type { NetworkState } from './networkState';

export type { NetworkState };

export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) => {
  const report = () => listener({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine });
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
};
