import { onEvery, onFirst, onLatest } from '@/core/workers/take';
import { BEGIN_OPEN_ACCIDENT, RESET_OPEN_ACCIDENT, SEND_OPEN_ACCIDENT } from './actionTypes';
import { beginOpenAccident } from './host/beginOpenAccident';
import { resetOpenAccident } from './host/resetOpenAccident';
import { sendOpenAccident } from './sending/sendOpenAccident';

export function* actionWatcher() {
  yield onLatest(BEGIN_OPEN_ACCIDENT, beginOpenAccident);
  yield onEvery(RESET_OPEN_ACCIDENT, resetOpenAccident);
  yield onFirst(SEND_OPEN_ACCIDENT, sendOpenAccident);
}
