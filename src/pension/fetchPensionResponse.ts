import type { SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';

/** `fetchOrThrow` for the pension services. Also throws if the response says that the operation failed. */
export function* fetchPensionResponse<Answer>(
  ...args: Parameters<typeof fetchOrThrow>
): SagaGenerator<Answer> {
  const answer = yield* fetchOrThrow<Answer & { Success?: boolean }>(...args);
  if (answer.Success !== true) throw new Error('The pension service refused');
  return answer;
}
