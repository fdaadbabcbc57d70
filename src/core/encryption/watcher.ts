import { onEvery } from '@/core/workers/takeActions';
import { ENCRYPT_AND_OPEN_LOADING, POST_DECRYPT_LOADING, POST_ENCRYPT_LOADING } from './actions';
import { encryptAndOpen } from './encryptAndOpen';
import { startDecrypt } from './startDecrypt';
import { startEncrypt } from './startEncrypt';

export function* actionWatcher() {
  yield onEvery(POST_ENCRYPT_LOADING, startEncrypt);
  yield onEvery(ENCRYPT_AND_OPEN_LOADING, encryptAndOpen);
  yield onEvery(POST_DECRYPT_LOADING, startDecrypt);
}
