import type { SagaGenerator } from 'typed-redux-saga';
import { hasResponse } from './answers';
import { fetchGen } from './fetchGen';
import { withoutNulls } from './withoutNulls';

/** `fetchGen` for workers that can't go on without an answer: none is a failure like any other. */
export function* fetchOrThrow<Answer = unknown>(...args: Parameters<typeof fetchGen>): SagaGenerator<Answer> {
  const answer = yield* fetchGen<Answer>(...args);
  if (!hasResponse(answer)) throw new Error('The backend gave no answer');
  return withoutNulls(answer);
}
