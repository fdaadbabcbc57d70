import { put, type SagaGenerator } from 'typed-redux-saga';
import { postEncryptError, postEncryptSuccess, type postEncryptLoading } from './actions';
import { callCipher } from './callCipher';

export function* startEncrypt(action: ReturnType<typeof postEncryptLoading>): SagaGenerator<void> {
  const { payload: onEncrypted, apiParams } = action;
  const answer = yield* callCipher(apiParams);
  if (!answer?.Result) {
    yield* put(postEncryptError());
    return;
  }
  onEncrypted?.(answer.Result);
  yield* put(postEncryptSuccess(answer.Result));
}
