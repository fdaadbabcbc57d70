import { call, race, take } from 'typed-redux-saga';
import { DO_LOGOUT_SUCCESS } from '@/core/session';

/** Makes a worker of the signed-in customer end at the logout, whatever it waits for. */
export const untilLogout = <Action>(worker: (action: Action) => Generator<unknown, unknown, unknown>) =>
  function* (action: Action) {
    yield* race([call(worker, action), take(DO_LOGOUT_SUCCESS)]);
  };
