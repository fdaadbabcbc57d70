import { SEND_REQUEST, SEND_REQUEST_ERROR, SEND_REQUEST_SUCCESS } from '../actionTypes';
import type { AgencyRequest } from '../sending/agencyRequest';
import type { LocalRequestStatusModel } from '../statuses/requestStatus';

export const sendRequest = (request: AgencyRequest) => ({ type: SEND_REQUEST, payload: request }) as const;

/** `pending` is what keeps the customer from asking the same again; some requests may be repeated. */
export const sendRequestSuccess = (pending?: LocalRequestStatusModel) =>
  ({ type: SEND_REQUEST_SUCCESS, payload: pending }) as const;

/** The answer was lost: the agency may have the request all the same. */
export const sendRequestError = () => ({ type: SEND_REQUEST_ERROR }) as const;
