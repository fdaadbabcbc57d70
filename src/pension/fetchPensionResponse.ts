import type { SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';

/** `fetchOrThrow` for the pension services. Also throws if the response says that the operation failed. */
export function* fetchPensionResponse<Response>(
  ...args: Parameters<typeof fetchOrThrow>
): SagaGenerator<Response> {
  const response = yield* fetchOrThrow<Response & { Success?: boolean }>(...args);
  if (response.Success !== true) throw new Error('The pension service rejected the request');
  return response;
}
