import { all, cancel, spawn, take } from 'typed-redux-saga';
import { DO_LOGOUT_SUCCESS } from '@/core/session';

type Watcher = () => Generator;

/**
 * Runs these watchers, and restarts them after each logout, which cancels all their workers. An error in one
 * doesn't stop the others.
 */
export function* restartAtLogout(...watchers: Watcher[]) {
  for (;;) {
    const running = yield* all(watchers.map((watcher) => spawn(watcher)));
    yield* take(DO_LOGOUT_SUCCESS);
    yield* cancel(running);
  }
}
