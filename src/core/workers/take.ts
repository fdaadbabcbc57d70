import { takeEvery, takeLatest } from 'redux-saga/effects';
import type { UnknownAction } from 'redux';

type Worker = (action: never) => Iterator<unknown, unknown, never>;
type Types = string | string[];

/** A worker that crashes ends alone: the watchers and the rest of the app go on. */
const alone = (worker: Worker) =>
  function* (action: UnknownAction): Generator<unknown, void, unknown> {
    try {
      yield* worker(action as never) as Generator;
    } catch (error) {
      // The text only: a failed call carries its request, with tokens and passwords.
      if (__DEV__) console.warn(`The worker of ${action.type} crashed`, String(error));
    }
  };

/** Every action gets a run of its own. */
export const onEvery = (types: Types, worker: Worker) => takeEvery(types, alone(worker));

/** A new action cancels the run of the one before. */
export const onLatest = (types: Types, worker: Worker) => takeLatest(types, alone(worker));

/** Actions that arrive while a run lasts are dropped. A run that is cancelled frees the place too. */
export const onFirst = (types: Types, worker: Worker) => {
  let running = false;
  return takeEvery(types, function* (action: UnknownAction): Generator<unknown, void, unknown> {
    if (running) return;
    running = true;
    try {
      yield* alone(worker)(action);
    } finally {
      running = false;
    }
  });
};
