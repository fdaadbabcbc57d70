import { AppRegistry } from 'react-native';
import '@/app/entry';
import { mockBackend, forwardTo } from '@/core/backend/testing';
import { random } from '@/core/random';
import { createBackend } from '../../dev/backend/createBackend';
import { listen } from '../../dev/backend/testing';
import { loadLayout } from './layout';
import { getDrawnViews } from './renderer';

const calls = new Set<Promise<unknown>>();

/**
 * Waits until nothing has been drawn for a second of the app's time. That passes only here, and not while a call
 * is answered, so a slow machine changes nothing.
 */
export const settle = async () => {
  let drawn;
  do {
    drawn = getDrawnViews();
    await Promise.allSettled(calls);
    await jest.advanceTimersByTimeAsync(1000);
  } while (calls.size > 0 || drawn !== getDrawnViews());
};

/** Starts the whole app over a local backend, and returns what ends that. */
export const openApp = async () => {
  await loadLayout();
  const server = await listen(createBackend());
  const forward = forwardTo(server.url);
  mockBackend((call) => {
    const answer = forward(call).finally(() => calls.delete(answer));
    calls.add(answer);
    return answer;
  });
  // Hints that come up now and then don't.
  random.next = () => 0.99;
  AppRegistry.runApplication('Corvena', { rootTag: 1, initialProps: {} });
  await settle();
  return server.close;
};
