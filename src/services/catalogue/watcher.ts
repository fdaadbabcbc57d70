import { onFirst } from '@/core/workers/take';
import { GET_SERVICES_LOADING } from './actionTypes';
import { loadServices } from './loadServices';

export function* actionWatcher() {
  yield onFirst(GET_SERVICES_LOADING, loadServices);
}
