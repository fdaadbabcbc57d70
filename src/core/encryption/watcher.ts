import { onEvery } from '@/core/workers/take';
import { POST_DECRYPT_LOADING, POST_ENCRYPT_LOADING } from './actions';
import { startDecrypt } from './startDecrypt';
import { startEncrypt } from './startEncrypt';

export function* actionWatcher() {
  yield onEvery(POST_ENCRYPT_LOADING, startEncrypt);
  yield onEvery(POST_DECRYPT_LOADING, startDecrypt);
}
