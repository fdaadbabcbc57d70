import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { CipherAnswer } from './actions';

/** Resolves to undefined after an error. Calls may run in parallel: each gets its own response. */
export function* callCipher(apiParams: ApiParams): SagaGenerator<CipherAnswer | undefined> {
  try {
    return yield* fetchOrThrow<CipherAnswer>(apiParams, { auth: false });
  } catch {
    return undefined;
  }
}
