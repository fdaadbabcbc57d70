import { onLeading, onLatest } from '@/core/workers/takeActions';
import { BEGIN_OPEN_ACCIDENT, SEND_OPEN_ACCIDENT } from './actionTypes';
import { beginOpenAccident } from './host/beginOpenAccident';
import { sendOpenAccident } from './sending/sendOpenAccident';

export function* actionWatcher() {
  yield onLatest(BEGIN_OPEN_ACCIDENT, beginOpenAccident);
  yield onLeading(SEND_OPEN_ACCIDENT, sendOpenAccident);
}
