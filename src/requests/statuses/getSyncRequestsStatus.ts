import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { expectRecord } from '@/core/backend/expectRecord';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  cleanLocalRequestStatusAction,
  getSyncRequestsStatusErrorAction,
  type getSyncRequestsStatusLoadingAction,
  getSyncRequestsStatusSuccessAction,
} from '../actions/statuses';
import { getLocalRequestsStatusModel, getSynchronizedRequestsStatusModel } from '../selectors';
import { isStillPending } from './isStillPending';
import { type LeadRecord, readLeads } from './leads';

interface Response {
  Success?: boolean;
  LeadList?: LeadRecord[];
}

/**
 * Loads the pending requests from the backend, then removes those from the device that no longer have to be
 * remembered there. Returns false if there is no response.
 */
export function* getSyncRequestsStatus({
  apiParams,
}: ReturnType<typeof getSyncRequestsStatusLoadingAction>): SagaGenerator<boolean> {
  try {
    const { Success, LeadList = [] } = expectRecord(yield* fetchOrThrow<Response>(apiParams));
    // A rejection says nothing about the pending requests: the known ones stay, and are loaded again before the
    // next one is sent.
    const reported = Success ? readLeads(LeadList) : yield* select(getSynchronizedRequestsStatusModel);
    const pending = yield* select(getLocalRequestsStatusModel);
    yield* put(cleanLocalRequestStatusAction(pending.filter((status) => isStillPending(status, reported))));
    yield* put(Success ? getSyncRequestsStatusSuccessAction(reported) : getSyncRequestsStatusErrorAction());
    return true;
  } catch {
    yield* put(getSyncRequestsStatusErrorAction());
    return false;
  }
}
