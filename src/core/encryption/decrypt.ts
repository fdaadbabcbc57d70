import type { SagaGenerator } from 'typed-redux-saga';
import { postDecryptLoading } from './actions';
import { callCipher } from './callCipher';

/** Resolves to the clear text, or to undefined if the backend can't decrypt it. */
export function* decrypt(data: string): SagaGenerator<string | undefined> {
  const response = yield* callCipher(postDecryptLoading(data).apiParams);
  return response?.Result || undefined;
}
