import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { tooltipsUpdateIorpAlertsAction } from '@/ui/tour/actions';
import type { postIorpIncrementShowCounterLoadingAction } from '../actions';

/**
 * Marks the reminder as seen before the call, so that it isn't shown again before the next start, even if the
 * call fails.
 */
export function* postIorpIncrementShowCounter({
  payload: insuranceNumber,
  apiParams,
}: ReturnType<typeof postIorpIncrementShowCounterLoadingAction>) {
  yield* put(tooltipsUpdateIorpAlertsAction({ insuranceNumber, status: 'alreadySeen' }));
  try {
    yield* fetchOrThrow(apiParams);
  } catch {}
}
