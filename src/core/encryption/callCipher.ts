import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { CipherAnswer } from './actions';

/** Each caller gets the answer to its own call, however many are under way; nothing when it fails. */
export function* callCipher(apiParams: ApiParams): SagaGenerator<CipherAnswer | undefined> {
  try {
    return yield* fetchOrThrow<CipherAnswer>(apiParams, { auth: false });
  } catch {
    return undefined;
  }
}
