import { cancel, race, take, type SagaGenerator } from 'typed-redux-saga';

/** Runs a step until one of these actions comes, which ends the whole worker that waits for the step. */
export function* untilInterrupted<Result>(
  step: SagaGenerator<Result>,
  interrupts: string | string[],
): SagaGenerator<Result> {
  const { result, interrupt } = yield* race({ result: step, interrupt: take(interrupts) });
  if (interrupt) yield* cancel();
  return result as Result;
}
