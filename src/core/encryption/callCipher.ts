import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { CipherResponse } from './actions';

/** Resolves to undefined after an error. Calls may run in parallel: each gets its own response. */
export function* callCipher(apiParams: ApiParams): SagaGenerator<CipherResponse | undefined> {
  try {
    return yield* fetchOrThrow<CipherResponse>(apiParams, { auth: false });
  } catch {
    return undefined;
  }
}
