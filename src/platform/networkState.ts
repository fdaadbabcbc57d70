import NetInfo from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean | null;
  /** Null or undefined while it isn't known yet. */
  isInternetReachable?: boolean | null;
}

/** Reports the current state and every change. Returns the unsubscribe function. */
export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(listener);
