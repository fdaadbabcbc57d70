import type { SagaGenerator } from 'typed-redux-saga';
import { postEncryptLoading } from './actions';
import { callCipher } from './callCipher';

/** Resolves to the encrypted text, or to undefined if the backend can't encrypt it. */
export function* encrypt(data: string | object): SagaGenerator<string | undefined> {
  const response = yield* callCipher(postEncryptLoading(data).apiParams);
  return response?.Result || undefined;
}
