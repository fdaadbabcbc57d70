import { put, select, type SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { RootState } from '@/core/state';
import { sendRequestError } from '../actions/sending';
import { getSyncRequestsStatusLoadingAction } from '../actions/statuses';
import { isAnswerLost } from '../selectors';
import { getSyncRequestsStatus } from '../statuses/getSyncRequestsStatus';
import { requestCodes } from '../statuses/requestStatus';
import { getGenericRequestsStatus, isRequestPending } from '../statuses/selectors';
import type { AgencyRequest } from './agencyRequest';

interface Answer {
  Success?: boolean;
  accidentNumber?: string;
}

/** Stands for an answer when nothing was sent, as the agency has the request. */
export const alreadyMade: Answer = {};

/** After a lost answer only the backend knows. Requests that lock no button may be repeated. */
function* isAlreadyMade({ requestType, employeeRequestType, insuranceNumber }: AgencyRequest) {
  const code = employeeRequestType ? undefined : requestCodes[requestType];
  if (code === undefined || !(yield* select(isAnswerLost))) return false;

  yield* getSyncRequestsStatus(getSyncRequestsStatusLoadingAction());
  return yield* select(
    (state: RootState) =>
      getGenericRequestsStatus(state)[code] || isRequestPending(state, code, insuranceNumber),
  );
}

/** Makes the call of a request, unless an earlier one has reached the agency though its answer was lost. */
export function* postRequest(request: AgencyRequest, call: ApiParams): SagaGenerator<Answer> {
  if (yield* isAlreadyMade(request)) return alreadyMade;
  try {
    return yield* fetchOrThrow<Answer>(call);
  } catch (failure) {
    yield* put(sendRequestError());
    yield* put(getSyncRequestsStatusLoadingAction());
    throw failure;
  }
}
