import type { Action } from 'redux';
import type { cancelInsuranceDetail } from '../actions/detail';
import { GET_INSURANCE_DETAIL_CANCEL } from '../actionTypes';

type Leaving = ReturnType<typeof cancelInsuranceDetail>;

/** Tells when the customer leaves this policy; the next one's load goes on. */
export const isLeft =
  (key: string) =>
  (action: Action): boolean =>
    action.type === GET_INSURANCE_DETAIL_CANCEL && (action as Leaving).payload === key;
