import { SEND_REQUEST, SEND_REQUEST_SUCCESS, SET_RESPONSE_MISSING } from '../actionTypes';
import type { AgencyRequest } from '../sending/agencyRequest';
import type { LocalRequestStatusModel } from '../statuses/requestStatus';

export const sendRequest = (request: AgencyRequest) => ({ type: SEND_REQUEST, payload: request }) as const;

/**
 * `pending` blocks the same request until the agency has handled it. Requests that may be repeated have none.
 */
export const sendRequestSuccess = (pending?: LocalRequestStatusModel) =>
  ({ type: SEND_REQUEST_SUCCESS, payload: pending }) as const;

/** Until a response arrives, the agency may have received the request or not. */
export const setResponseMissing = (isMissing: boolean) =>
  ({ type: SET_RESPONSE_MISSING, payload: isMissing }) as const;
