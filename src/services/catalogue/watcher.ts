/*
 * Starts `loadServices` in response to the loading action, which also sets `load` in the reducer.
 */
import { onLeading } from '@/core/workers/takeActions';
import { GET_SERVICES_LOADING } from './actionTypes';
import { loadServices } from './loadServices';

export function* actionWatcher() {
  yield onLeading(GET_SERVICES_LOADING, loadServices);
}
