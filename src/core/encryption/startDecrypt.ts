import { put, type SagaGenerator } from 'typed-redux-saga';
import { postDecryptError, postDecryptSuccess, type postDecryptLoading } from './actions';
import { callCipher } from './callCipher';

export function* startDecrypt({ apiParams }: ReturnType<typeof postDecryptLoading>): SagaGenerator<void> {
  const response = yield* callCipher(apiParams);
  yield* put(response ? postDecryptSuccess(response) : postDecryptError());
}
