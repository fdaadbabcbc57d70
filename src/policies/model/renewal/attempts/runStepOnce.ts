import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { getVouchers } from '@/access/selectors';
import { mayHaveArrived } from '@/core/backend/httpClient';
import type { RootState } from '@/core/state';
import { acceptStep, loseStep, rejectStep, sendStep } from './actions';
import type { Attempt, Step } from './state';

/**
 * Sends a step unless an earlier attempt has completed it. Returns true if the backend has accepted it. `send`
 * returns undefined if the response doesn't tell.
 */
export function* runStepOnce(
  { id }: Attempt,
  step: Step,
  send: () => SagaGenerator<boolean | undefined>,
): SagaGenerator<boolean> {
  const { accepted } = yield* select(({ insurances }: RootState) => insurances.attempts.byId[id]);
  if (accepted.includes(step)) return true;
  yield* put(sendStep(id, step, yield* select(getVouchers)));
  try {
    const isAccepted = yield* send();
    if (isAccepted === undefined) throw new Error('The response has no result');
    yield* put(isAccepted ? acceptStep(id, step) : rejectStep(id, step));
    return isAccepted;
  } catch (error) {
    yield* put(mayHaveArrived(error) ? loseStep(id) : rejectStep(id, step));
    throw error;
  }
}
