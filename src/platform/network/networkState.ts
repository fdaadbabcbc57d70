import NetInfo from '@react-native-community/netinfo';
import { device } from '../device';

export interface NetworkState {
  isConnected: boolean | null;
  /** Null or undefined while it isn't known yet. */
  isInternetReachable?: boolean | null;
}

/** The package repeats a failed check after 5 seconds, and waits up to 15 seconds for its response. */
const SECOND_CHECK_TIMEOUT = 20_000;

/**
 * Reports the current state and every change. Returns the unsubscribe function. The package checks
 * whether iPhones reach the internet. The first check after a pause often fails, so only a second error
 * counts.
 */
export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;

  const unsubscribe = NetInfo.addEventListener((state) => {
    clearTimeout(timer);
    // The package may still emit its first state after the end of the subscription.
    if (isOver) return;
    const isUncertain = device.os === 'ios' && state.isConnected && state.isInternetReachable === false;
    if (isUncertain) timer = setTimeout(() => listener(state), SECOND_CHECK_TIMEOUT);
    else listener(state);
  });

  return () => {
    isOver = true;
    clearTimeout(timer);
    unsubscribe();
  };
};
