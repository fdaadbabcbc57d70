import type { SagaGenerator } from 'typed-redux-saga';
import { hasResponse } from './answers';
import { fetchGen } from './fetchGen';
import { withoutNulls } from './withoutNulls';

/** Like `fetchGen`, but also throws when there is no response. */
export function* fetchOrThrow<Answer = unknown>(...args: Parameters<typeof fetchGen>): SagaGenerator<Answer> {
  const answer = yield* fetchGen<Answer>(...args);
  if (!hasResponse(answer)) throw new Error('The backend gave no answer');
  return withoutNulls(answer);
}
