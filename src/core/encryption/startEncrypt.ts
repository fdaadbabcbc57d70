import { put, type SagaGenerator } from 'typed-redux-saga';
import { postEncryptError, postEncryptSuccess, type postEncryptLoading } from './actions';
import { callCipher } from './callCipher';

export function* startEncrypt(action: ReturnType<typeof postEncryptLoading>): SagaGenerator<void> {
  const { payload: onEncrypted, apiParams } = action;
  const response = yield* callCipher(apiParams);
  if (!response?.Result) {
    yield* put(postEncryptError());
    return;
  }
  onEncrypted?.(response.Result);
  yield* put(postEncryptSuccess(response.Result));
}
