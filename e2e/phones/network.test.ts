import NetInfo from '@react-native-community/netinfo';
import { onNetworkState } from '@/platform/network/networkState';
import { onIphones } from './platformTests';
import { wait } from './render';

let mockIsConnected: boolean;

jest.mock('@react-native-community/netinfo', () => {
  const { RNCNetInfo } = jest.requireActual('react-native').NativeModules;
  RNCNetInfo.getCurrentState = async () => ({ type: 'wifi', isConnected: mockIsConnected, details: null });
  return jest.requireActual('@react-native-community/netinfo');
});

/** The package's checks have these results. The last one repeats. */
const subscribe = (isConnected: boolean, checks: boolean[] = []) => {
  mockIsConnected = isConnected;
  globalThis.fetch = async () => {
    if (checks.length > 1 ? checks.shift() : checks[0]) return { status: 204 } as Response;
    throw new TypeError('Network request failed');
  };
  NetInfo.configure({});
  const states: unknown[] = [];
  const unsubscribe = onNetworkState(({ isInternetReachable }) => states.push(isInternetReachable));
  return { states, unsubscribe };
};

// Android itself reports whether it reaches the internet.
onIphones.each<[string, isConnected: boolean, checks: boolean[], atOnce: boolean, later: boolean]>([
  ['fails only the first check is never offline', true, [false, true], false, false],
  ['fails all checks is offline after a while', true, [false], false, true],
  ['has no network is offline at once', false, [], true, true],
])('an iPhone that %s', async (_, isConnected, checks, atOnce, later) => {
  const { states, unsubscribe } = subscribe(isConnected, checks);
  await wait(1000);
  expect(states.includes(false)).toBe(atOnce);
  await wait(30_000);
  expect(states.includes(false)).toBe(later);
  unsubscribe();
});

onIphones.each([
  ['the first state', 0],
  ['a failed check', 1000],
])('%s is not reported after the end of the subscription', async (_, delay) => {
  const { states, unsubscribe } = subscribe(true, [false]);
  if (delay > 0) await wait(delay);
  unsubscribe();
  states.length = 0;
  await wait(30_000);
  expect(states).toEqual([]);
});
