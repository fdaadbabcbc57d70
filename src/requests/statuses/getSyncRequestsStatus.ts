import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  cleanLocalRequestStatusAction,
  getSyncRequestsStatusErrorAction,
  type getSyncRequestsStatusLoadingAction,
  getSyncRequestsStatusSuccessAction,
} from '../actions/statuses';
import { getLocalRequestsStatusModel } from '../selectors';
import { isStillPending } from './isStillPending';
import { type LeadRecord, readLeads } from './leads';

interface Response {
  Success?: boolean;
  LeadList?: LeadRecord[];
}

/**
 * Loads the pending requests from the backend, then removes those from the device that no longer have to be
 * remembered there. Returns false if that fails.
 */
export function* getSyncRequestsStatus({
  apiParams,
}: ReturnType<typeof getSyncRequestsStatusLoadingAction>): SagaGenerator<boolean> {
  try {
    const { Success, LeadList } = yield* fetchOrThrow<Response>(apiParams);
    if (!Success) throw new Error('The pending requests were refused');

    const reported = readLeads(LeadList ?? []);
    const pending = yield* select(getLocalRequestsStatusModel);
    yield* put(cleanLocalRequestStatusAction(pending.filter((status) => isStillPending(status, reported))));
    yield* put(getSyncRequestsStatusSuccessAction(reported));
    return true;
  } catch {
    yield* put(getSyncRequestsStatusErrorAction());
    return false;
  }
}
