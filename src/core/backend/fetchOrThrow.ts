import type { SagaGenerator } from 'typed-redux-saga';
import { hasResponse } from './hasResponse';
import { fetchGen } from './fetchGen';
import { withoutNulls } from './withoutNulls';

/** Like `fetchGen`, but also throws when there is no response. */
export function* fetchOrThrow<Data = unknown>(...args: Parameters<typeof fetchGen>): SagaGenerator<Data> {
  const response = yield* fetchGen<Data>(...args);
  if (!hasResponse(response)) throw new Error('The backend sent no response');
  return withoutNulls(response);
}
