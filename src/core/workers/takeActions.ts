import { takeEvery, takeLatest } from 'redux-saga/effects';
import type { UnknownAction } from 'redux';

/** A worker only compiles with action types that its parameter allows. */
type Worker<Action> = (action: Action) => Iterator<unknown, unknown, never>;
type Types<Type> = Type | Type[];

interface Typed<Type = string> {
  type: Type;
}

/** An error ends only this run of the worker: the watchers and the rest of the app continue. */
const catchErrors = <Action>(worker: Worker<Action>) =>
  function* (action: UnknownAction): Generator<unknown, void, unknown> {
    try {
      yield* worker(action as Action) as Generator;
    } catch (error) {
      // Logs only the message: the error of a failed call contains its request, with tokens and passwords.
      if (__DEV__) console.warn(`The worker of ${action.type} crashed`, String(error));
    }
  };

/** Runs the worker for every action, in parallel. */
export const onEvery = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => takeEvery(types, catchErrors(worker));

/** A new action cancels the previous run of the worker. */
export const onLatest = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => takeLatest(types, catchErrors(worker));

/** Ignores actions while the worker runs. After a cancelled run, the next action starts it again. */
export const onLeading = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => {
  let running = false;
  return takeEvery(types, function* (action: UnknownAction): Generator<unknown, void, unknown> {
    if (running) return;
    running = true;
    try {
      yield* catchErrors(worker)(action);
    } finally {
      running = false;
    }
  });
};

/** Runs the worker for one action at a time. `enqueue` adds a new action to the queue. */
const takeInTurn = <Action extends Typed>(
  types: Types<string>,
  worker: Worker<Action>,
  enqueue: (queue: UnknownAction[], action: UnknownAction) => UnknownAction[],
) => {
  let isRunning = false;
  let queue: UnknownAction[] = [];
  return takeEvery(types, function* (action: UnknownAction): Generator<unknown, void, unknown> {
    queue = enqueue(queue, action);
    if (isRunning) return;
    isRunning = true;
    try {
      while (queue.length > 0) {
        const [current, ...rest] = queue;
        queue = rest;
        yield* catchErrors(worker)(current);
      }
    } finally {
      isRunning = false;
    }
  });
};

/**
 * Runs the worker for one action at a time. Of the actions dispatched meanwhile, only the last one is
 * handled, even after an error.
 */
export const onLatestQueued = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => takeInTurn(types, worker, (_waiting, action) => [action]);

/** Runs the worker for one action at a time, and queues all actions dispatched meanwhile. */
export const onEveryQueued = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => takeInTurn(types, worker, (queue, action) => [...queue, action]);
