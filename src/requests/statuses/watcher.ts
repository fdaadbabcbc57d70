import { onFirst } from '@/core/workers/take';
import { GET_SYNC_REQUESTS_STATUS_LOADING } from '../actionTypes';
import { getSyncRequestsStatus } from './getSyncRequestsStatus';

export function* actionWatcher() {
  yield onFirst(GET_SYNC_REQUESTS_STATUS_LOADING, getSyncRequestsStatus);
}
