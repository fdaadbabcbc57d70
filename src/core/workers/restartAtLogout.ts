import { all, cancel, spawn, take } from 'typed-redux-saga';
import { DO_LOGOUT_SUCCESS } from '@/core/session';

type Watcher = () => Generator;

/**
 * Whatever these watchers have started ends with each logout, also what waits for the customer or for another load;
 * then they listen anew. One that fails doesn't silence the others.
 */
export function* restartAtLogout(...watchers: Watcher[]) {
  for (;;) {
    const running = yield* all(watchers.map((watcher) => spawn(watcher)));
    yield* take(DO_LOGOUT_SUCCESS);
    yield* cancel(running);
  }
}
