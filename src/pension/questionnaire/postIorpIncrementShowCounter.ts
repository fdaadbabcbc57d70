import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { tooltipsUpdateIorpAlertsAction } from '@/ui/tour/actions';
import type { postIorpIncrementShowCounterLoadingAction } from '../actions';

/** Counts how often a customer was reminded. Until the next start he isn't again, whether or not the backend counts. */
export function* postIorpIncrementShowCounter({
  payload: insuranceNumber,
  apiParams,
}: ReturnType<typeof postIorpIncrementShowCounterLoadingAction>) {
  yield* put(tooltipsUpdateIorpAlertsAction({ insuranceNumber, status: 'alreadySeen' }));
  try {
    yield* fetchOrThrow(apiParams);
  } catch {}
}
