import { onLatest } from '@/core/workers/takeActions';
import { GET_SYNC_REQUESTS_STATUS_LOADING } from '../actionTypes';
import { getSyncRequestsStatus } from './getSyncRequestsStatus';

export function* actionWatcher() {
  // Latest: an older response may lack a request that was sent since.
  yield onLatest(GET_SYNC_REQUESTS_STATUS_LOADING, getSyncRequestsStatus);
}
