import { onEvery, onLeading, onLatest } from '@/core/workers/takeActions';
import { BEGIN_OPEN_ACCIDENT, RESET_OPEN_ACCIDENT, SEND_OPEN_ACCIDENT } from './actionTypes';
import { beginOpenAccident } from './host/beginOpenAccident';
import { resetOpenAccident } from './host/resetOpenAccident';
import { sendOpenAccident } from './sending/sendOpenAccident';

export function* actionWatcher() {
  yield onLatest(BEGIN_OPEN_ACCIDENT, beginOpenAccident);
  yield onEvery(RESET_OPEN_ACCIDENT, resetOpenAccident);
  yield onLeading(SEND_OPEN_ACCIDENT, sendOpenAccident);
}
