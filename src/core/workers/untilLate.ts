import { delay, race, type SagaGenerator } from 'typed-redux-saga';
import { MAX_WAIT } from '../maxWait';

/** Runs a step for `MAX_WAIT` at most. Undefined if it takes longer. */
export function* untilLate<Result>(step: SagaGenerator<Result>): SagaGenerator<Result | undefined> {
  const { result } = yield* race({ result: step, isLate: delay(MAX_WAIT) });
  return result;
}
