import { onLeading } from '@/core/workers/takeActions';
import { SEND_REQUEST } from '../actionTypes';
import { sendRequest } from './sendRequest';

export function* actionWatcher() {
  yield onLeading(SEND_REQUEST, sendRequest);
}
