import { onEvery, onLatest } from '@/core/workers/take';
import { BEGIN_OPEN_ACCIDENT, RESET_OPEN_ACCIDENT } from './actionTypes';
import { beginOpenAccident } from './host/beginOpenAccident';
import { resetOpenAccident } from './host/resetOpenAccident';

export function* actionWatcher() {
  yield onLatest(BEGIN_OPEN_ACCIDENT, beginOpenAccident);
  yield onEvery(RESET_OPEN_ACCIDENT, resetOpenAccident);
}
