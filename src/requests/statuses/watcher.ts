import { onLeading } from '@/core/workers/takeActions';
import { GET_SYNC_REQUESTS_STATUS_LOADING } from '../actionTypes';
import { getSyncRequestsStatus } from './getSyncRequestsStatus';

export function* actionWatcher() {
  yield onLeading(GET_SYNC_REQUESTS_STATUS_LOADING, getSyncRequestsStatus);
}
