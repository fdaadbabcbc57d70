import { onEvery } from '@/core/workers/take';
import { HAND_OFF_LOADING, POST_DECRYPT_LOADING, POST_ENCRYPT_LOADING } from './actions';
import { handOff } from './handOff';
import { startDecrypt } from './startDecrypt';
import { startEncrypt } from './startEncrypt';

export function* actionWatcher() {
  yield onEvery(POST_ENCRYPT_LOADING, startEncrypt);
  yield onEvery(HAND_OFF_LOADING, handOff);
  yield onEvery(POST_DECRYPT_LOADING, startDecrypt);
}
