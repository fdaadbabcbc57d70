import { renderHook } from '@testing-library/react';
import { type NetworkState, onNetworkState } from '@/platform/networkState';
import { useReconnect } from './useReconnect';

jest.mock('@/platform/networkState');

const online = { isConnected: true, isInternetReachable: true };
const unchecked = { isConnected: true, isInternetReachable: false };
const offline = { isConnected: false, isInternetReachable: false };

test.each<[string, NetworkState[], calls: number]>([
  ['connected again', [offline, online], 1],
  ['connected again, to a network that blocks the check', [offline, unchecked], 1],
  ['losing its connection', [online, unchecked, offline], 0],
])('calls back if the phone is %s', (_, [first, ...states], calls) => {
  const onReconnect = jest.fn();
  renderHook(() => useReconnect(onReconnect));
  const [report] = jest.mocked(onNetworkState).mock.lastCall!;
  report(first);
  onReconnect.mockClear();
  states.forEach(report);
  expect(onReconnect).toHaveBeenCalledTimes(calls);
});
