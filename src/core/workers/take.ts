import { takeEvery, takeLatest, takeLeading } from 'redux-saga/effects';
import type { UnknownAction } from 'redux';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each worker names the action it takes
type Worker = (action: any) => Iterator<unknown, unknown, any>;
type Types = string | string[];

/** A worker that crashes ends alone: the watchers and the rest of the app go on. */
const alone = (worker: Worker) =>
  function* (action: UnknownAction): Generator<unknown, void, unknown> {
    try {
      yield* worker(action) as Generator;
    } catch (error) {
      if (__DEV__) console.warn(`The worker of ${action.type} crashed`, error);
    }
  };

/** Every action gets a run of its own. */
export const onEvery = (types: Types, worker: Worker) => takeEvery(types, alone(worker));

/** A new action cancels the run of the one before. */
export const onLatest = (types: Types, worker: Worker) => takeLatest(types, alone(worker));

/** Actions that arrive while a run lasts are dropped. */
export const onFirst = (types: Types, worker: Worker) => takeLeading(types, alone(worker));
