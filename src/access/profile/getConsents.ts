import { put, select, take } from 'typed-redux-saga';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  getConsentsErrorAction,
  type getConsentsLoadingAction,
  getConsentsSuccessAction,
} from '../actions/profile';
import {
  EDIT_USER_PROFILE_ERROR,
  EDIT_USER_PROFILE_SUCCESS,
  GET_USER_BY_CODE_USER_ERROR,
  GET_USER_BY_CODE_USER_SUCCESS,
} from '../actionTypes';
import { fetchCustomer } from '../customer/fetchCustomer';
import { getUserInformation, isProfileSaving } from '../selectors';

/** Reads only the consents of the customer's record, unless that is missing altogether. */
export function* getConsents({ apiParams }: ReturnType<typeof getConsentsLoadingAction>) {
  // While a change is being saved, the backend may still return the old consents.
  while (yield* select(isProfileSaving)) yield* take([EDIT_USER_PROFILE_SUCCESS, EDIT_USER_PROFILE_ERROR]);
  try {
    let user = yield* select(getUserInformation);
    if (user) user = yield* fetchCustomer(apiParams);
    else {
      yield* put(getUserByUserCodeLoadingAction());
      yield* take([GET_USER_BY_CODE_USER_SUCCESS, GET_USER_BY_CODE_USER_ERROR]);
      user = yield* select(getUserInformation);
    }
    if (!user) throw new Error('The customer is missing');
    yield* put(getConsentsSuccessAction(user.privacyFlags));
  } catch {
    yield* put(getConsentsErrorAction());
  }
}
