import { takeEvery, takeLatest } from 'redux-saga/effects';
import type { UnknownAction } from 'redux';

/** Bound to types that its action doesn't have, a worker doesn't compile. */
type Worker<Action> = (action: Action) => Iterator<unknown, unknown, never>;
type Types<Type> = Type | Type[];

interface Typed<Type = string> {
  type: Type;
}

/** A worker that crashes ends alone: the watchers and the rest of the app go on. */
const catchErrors = <Action>(worker: Worker<Action>) =>
  function* (action: UnknownAction): Generator<unknown, void, unknown> {
    try {
      yield* worker(action as Action) as Generator;
    } catch (error) {
      // The text only: a failed call carries its request, with tokens and passwords.
      if (__DEV__) console.warn(`The worker of ${action.type} crashed`, String(error));
    }
  };

/** Every action gets a run of its own. */
export const onEvery = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => takeEvery(types, catchErrors(worker));

/** A new action cancels the run of the one before. */
export const onLatest = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => takeLatest(types, catchErrors(worker));

/** Actions that arrive while a run lasts are dropped. A run that is cancelled frees the place too. */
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

/** One run at a time; `join` tells which of the actions that arrive meanwhile get a run of their own. */
const takeInTurn = <Action extends Typed>(
  types: Types<string>,
  worker: Worker<Action>,
  join: (waiting: UnknownAction[], action: UnknownAction) => UnknownAction[],
) => {
  let isRunning = false;
  let waiting: UnknownAction[] = [];
  return takeEvery(types, function* (action: UnknownAction): Generator<unknown, void, unknown> {
    waiting = join(waiting, action);
    if (isRunning) return;
    isRunning = true;
    try {
      while (waiting.length > 0) {
        const [current, ...others] = waiting;
        waiting = others;
        yield* catchErrors(worker)(current);
      }
    } finally {
      isRunning = false;
    }
  });
};

/** One run at a time. Of the actions that arrive meanwhile the last gets the next run, though the one before failed. */
export const onLatestQueued = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => takeInTurn(types, worker, (_waiting, action) => [action]);

/** One run at a time. The actions that arrive meanwhile wait for theirs, and none is dropped. */
export const onEveryQueued = <Action extends Typed, Type extends Action['type']>(
  types: Types<Type>,
  worker: Worker<Action>,
) => takeInTurn(types, worker, (waiting, action) => [...waiting, action]);
