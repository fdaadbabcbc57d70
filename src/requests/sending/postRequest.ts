import { put, select, type SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { RootState } from '@/core/state';
import { untilLate } from '@/core/workers/untilLate';
import { sendRequestError } from '../actions/sending';
import { getSyncRequestsStatusLoadingAction } from '../actions/statuses';
import { arePendingRequestsKnown, isResponseLost } from '../selectors';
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
 * Asks the backend if an earlier response was lost, or if the pending requests aren't loaded yet. Requests that
 * block no button may be sent again.
 */
function* isAlreadyMade({ requestType, employeeRequestType, insuranceNumber }: AgencyRequest) {
  const code = employeeRequestType ? undefined : requestCodes[requestType];
  if (code === undefined || (yield* select(arePendingRequestsKnown))) return false;

  // After a lost response, only the backend can prevent a second request, however long it takes.
  const load = getSyncRequestsStatus(getSyncRequestsStatusLoadingAction());
  yield* (yield* select(isResponseLost)) ? load : untilLate(load);
  return yield* select(
    (state: RootState) =>
      getGenericRequestsStatus(state)[code] || isRequestPending(state, code, insuranceNumber),
  );
}

/** Sends the request, unless the agency is still handling an earlier one of the same kind. */
export function* postRequest(request: AgencyRequest, call: ApiParams): SagaGenerator<Response> {
  if (yield* isAlreadyMade(request)) return alreadyMade;
  try {
    return yield* fetchOrThrow<Response>(call);
  } catch (failure) {
    yield* put(sendRequestError());
    yield* put(getSyncRequestsStatusLoadingAction());
    throw failure;
  }
}
