import { SEND_REQUEST, SEND_REQUEST_ERROR, SEND_REQUEST_SUCCESS } from '../actionTypes';
import type { AgencyRequest } from '../sending/agencyRequest';
import type { LocalRequestStatusModel } from '../statuses/requestStatus';

export const sendRequest = (request: AgencyRequest) => ({ type: SEND_REQUEST, payload: request }) as const;

/**
 * `pending` blocks the same request until the agency has handled it. Requests that may be repeated have none.
 */
export const sendRequestSuccess = (pending?: LocalRequestStatusModel) =>
  ({ type: SEND_REQUEST_SUCCESS, payload: pending }) as const;

/** No response arrived, but the agency may have received the request all the same. */
export const sendRequestError = () => ({ type: SEND_REQUEST_ERROR }) as const;
