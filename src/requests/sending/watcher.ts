import { onFirst } from '@/core/workers/take';
import { SEND_REQUEST } from '../actionTypes';
import { sendRequest } from './sendRequest';

export function* actionWatcher() {
  yield onFirst(SEND_REQUEST, sendRequest);
}
