import type { Action } from 'redux';
import { cancel, race, take, type SagaGenerator } from 'typed-redux-saga';
import { DO_LOGOUT_SUCCESS } from '@/core/session';

/** An action type, or a predicate. */
export type Interrupt = string | ((action: Action) => boolean);

/** Runs a step until this action or a logout is dispatched, which also cancels the worker that called it. */
export function* untilInterrupted<Result>(
  step: SagaGenerator<Result>,
  interruptAction: Interrupt = DO_LOGOUT_SUCCESS,
): SagaGenerator<Result> {
  const { result, interrupt } = yield* race({
    result: step,
    interrupt: take([interruptAction, DO_LOGOUT_SUCCESS]),
  });
  if (interrupt) yield* cancel();
  return result as Result;
}
