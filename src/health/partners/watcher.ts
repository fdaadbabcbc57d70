import { onLeading } from '@/core/workers/takeActions';
import { POST_MEDVOLA_LOADING, START_CURALIS_LOADING, START_MEDVOLA_V2_LOADING } from './actionTypes';
import { postMedvola } from './postMedvola';
import { startCuralis } from './startCuralis';
import { startMedvola } from './startMedvola';

export function* actionWatcher() {
  yield onLeading(POST_MEDVOLA_LOADING, postMedvola);
  yield onLeading(START_MEDVOLA_V2_LOADING, startMedvola);
  yield onLeading(START_CURALIS_LOADING, startCuralis);
}
