import { onLeading } from '@/core/workers/takeActions';
import { SEND_REQUEST } from '../actionTypes';
import { startRequest } from './startRequest';

export function* actionWatcher() {
  yield onLeading(SEND_REQUEST, startRequest);
}
