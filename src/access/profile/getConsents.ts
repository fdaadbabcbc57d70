import { put, select, take } from 'typed-redux-saga';
import {
  getConsentsErrorAction,
  type getConsentsLoadingAction,
  getConsentsSuccessAction,
} from '../actions/profile';
import { EDIT_USER_PROFILE_ERROR, EDIT_USER_PROFILE_SUCCESS } from '../actionTypes';
import { fetchCustomer } from '../customer/fetchCustomer';
import { isProfileSaving } from '../selectors';

/** Reads only the consents of the customer's record. */
export function* getConsents({ apiParams }: ReturnType<typeof getConsentsLoadingAction>) {
  // While a change is being saved, the backend may still return the old consents.
  while (yield* select(isProfileSaving)) yield* take([EDIT_USER_PROFILE_SUCCESS, EDIT_USER_PROFILE_ERROR]);
  try {
    const { privacyFlags } = yield* fetchCustomer(apiParams);
    yield* put(getConsentsSuccessAction(privacyFlags));
  } catch {
    yield* put(getConsentsErrorAction());
  }
}
