import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { waitForLoad } from '@/access/loads/waitForLoad';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { mayHaveArrived } from '@/core/backend/httpClient';
import type { RootState } from '@/core/state';
import { setResponseMissing } from '../actions/sending';
import { getSyncRequestsStatusLoadingAction } from '../actions/statuses';
import { arePendingRequestsKnown, isResponseMissing } from '../selectors';
import { getSyncRequestsStatus } from '../statuses/getSyncRequestsStatus';
import { requestCodes } from '../statuses/requestStatus';
import { getGenericRequestsStatus, isRequestPending } from '../statuses/selectors';
import type { AgencyRequest } from './agencyRequest';

interface Response {
  Success?: boolean;
  accidentNumber?: string;
}

/** Returned in place of a response when nothing was sent, because the agency already has the request. */
export const alreadyMade: Response = {};

/**
 * Asks the backend for the pending requests if an earlier response was lost, or if they haven't loaded yet. Requests
 * that block no button may be sent again.
 */
function* isAlreadyMade({ requestType, employeeRequestType, insuranceNumber }: AgencyRequest) {
  const code = employeeRequestType ? undefined : requestCodes[requestType];
  if (code === undefined || (yield* select(arePendingRequestsKnown))) return false;

  const load = getSyncRequestsStatusLoadingAction();
  if (yield* select(isResponseMissing)) {
    // Only the backend knows whether it has the earlier request, however long its response takes.
    if (!(yield* getSyncRequestsStatus(load))) throw new Error('The earlier request may have arrived');
    yield* put(setResponseMissing(false));
  } else yield* waitForLoad('pendingRequests', load);
  return yield* select(
    (state: RootState) =>
      getGenericRequestsStatus(state)[code] || isRequestPending(state, code, insuranceNumber),
  );
}

/** Sends the request, unless the agency is still handling an earlier one of the same kind. */
export function* postRequest(request: AgencyRequest, call: ApiParams): SagaGenerator<Response> {
  if (yield* isAlreadyMade(request)) return alreadyMade;
  // Some kinds are sent while the response to an earlier request is missing. It is still missing after theirs.
  const wasMissing = yield* select(isResponseMissing);
  yield* put(setResponseMissing(true));
  try {
    const response = yield* fetchOrThrow<Response>(call);
    yield* put(setResponseMissing(wasMissing));
    return response;
  } catch (failure) {
    // A request that was rejected hasn't reached the agency.
    if (!mayHaveArrived(failure)) yield* put(setResponseMissing(wasMissing));
    yield* put(getSyncRequestsStatusLoadingAction());
    throw failure;
  }
}
