import { onFirst } from '@/core/workers/take';
import { POST_MEDVOLA_LOADING, START_CURALIS_LOADING, START_MEDVOLA_V2_LOADING } from './actionTypes';
import { postMedvola } from './postMedvola';
import { startCuralis } from './startCuralis';
import { startMedvola } from './startMedvola';

export function* actionWatcher() {
  yield onFirst(POST_MEDVOLA_LOADING, postMedvola);
  yield onFirst(START_MEDVOLA_V2_LOADING, startMedvola);
  yield onFirst(START_CURALIS_LOADING, startCuralis);
}
