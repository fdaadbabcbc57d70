import type { Action } from 'redux';
import type { cancelAccidentDetail } from '../actions/claims';
import type { cancelInsuranceDetail } from '../actions/detail';
import { GET_INSURANCE_DETAIL_CANCEL } from '../actionTypes';

type Leaving = ReturnType<typeof cancelInsuranceDetail | typeof cancelAccidentDetail>;

/** Tells when the customer leaves this policy, or this claim; the next one's load goes on. */
export const isCancelOf =
  (key: string, type: Leaving['type'] = GET_INSURANCE_DETAIL_CANCEL) =>
  (action: Action): boolean =>
    action.type === type && (action as Leaving).payload === key;
