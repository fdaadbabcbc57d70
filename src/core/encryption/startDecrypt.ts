import { put, type SagaGenerator } from 'typed-redux-saga';
import { postDecryptError, postDecryptSuccess, type postDecryptLoading } from './actions';
import { callCipher } from './callCipher';

export function* startDecrypt({ apiParams }: ReturnType<typeof postDecryptLoading>): SagaGenerator<void> {
  const answer = yield* callCipher(apiParams);
  yield* put(answer ? postDecryptSuccess(answer) : postDecryptError());
}
