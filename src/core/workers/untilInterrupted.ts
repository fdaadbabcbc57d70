import type { Action } from 'redux';
import { cancel, race, take, type SagaGenerator } from 'typed-redux-saga';
import { DO_LOGOUT_SUCCESS } from '@/core/session';

/** The type of an action, or a test that tells it from others of its type. */
export type Interrupt = string | ((action: Action) => boolean);

/** Runs a step until this action or a logout comes, which ends the whole worker that waits for the step. */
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
