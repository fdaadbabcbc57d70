import { renderHook } from '@testing-library/react';
import { type NetworkState, onNetworkState } from '@/platform/network/networkState';
import { useReconnect } from './useReconnect';

jest.mock('@/platform/network/networkState');

const online = { isConnected: true, isInternetReachable: true };
const unchecked = { isConnected: true, isInternetReachable: false };
const offline = { isConnected: false, isInternetReachable: false };

test.each<[string, calls: number, states: NetworkState[]]>([
  ['is connected again', 1, [offline, online]],
  ['is connected again, to a network that blocks the check,', 1, [offline, unchecked]],
  ['loses its connection', 0, [online, unchecked, offline]],
])('a phone that %s calls back %d times', (_, calls, [first, ...states]) => {
  const onReconnect = jest.fn();
  renderHook(() => useReconnect(onReconnect));
  const [report] = jest.mocked(onNetworkState).mock.lastCall!;
  report(first);
  onReconnect.mockClear();
  states.forEach(report);
  expect(onReconnect).toHaveBeenCalledTimes(calls);
});
