import type { UnknownAction } from 'redux';
import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import { untilLate } from '@/core/workers/untilLate';
import { type LoadName, loads } from './loads';
import { isLoadPending } from './selectors';

/** Waits for missing data, for 15 seconds at most. Sends the request, unless it is pending already. */
export function* waitForLoad(name: LoadName, request: UnknownAction): SagaGenerator<void> {
  if (!(yield* select(isLoadPending, name))) yield* put(request);
  yield* untilLate(take(loads[name].slice(1)));
}
