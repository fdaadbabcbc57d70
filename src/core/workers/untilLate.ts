import { delay, race, type SagaGenerator } from 'typed-redux-saga';
import { MAX_WAIT } from '../maxWait';

/** Runs a step for `maxWait` at most. Undefined if it takes longer. */
export function* untilLate<Result>(
  step: SagaGenerator<Result>,
  maxWait = MAX_WAIT,
): SagaGenerator<Result | undefined> {
  const { result } = yield* race({ result: step, isLate: delay(maxWait) });
  return result;
}
