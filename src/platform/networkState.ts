import NetInfo from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean | null;
  /** Not known yet while it has no value. */
  isInternetReachable?: boolean | null;
}

/** Reports the present state and every change, until the returned function is called. */
export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(listener);
