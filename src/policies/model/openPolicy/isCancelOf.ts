import type { Action } from 'redux';
import type { cancelAccidentDetail } from '../actions/claims';
import type { cancelInsuranceDetail } from '../actions/detail';
import { GET_INSURANCE_DETAIL_CANCEL } from '../actionTypes';

type Leaving = ReturnType<typeof cancelInsuranceDetail | typeof cancelAccidentDetail>;

/** Matches the cancel action of this policy or claim, not that of another one. */
export const isCancelOf =
  (key: string, type: Leaving['type'] = GET_INSURANCE_DETAIL_CANCEL) =>
  (action: Action): boolean =>
    action.type === type && (action as Leaving).payload === key;
