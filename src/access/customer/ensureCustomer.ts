import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '@/core/state';
import { getKnmnvUserLoadingAction, getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  GET_USER_BY_CODE_USER_ERROR,
  GET_USER_BY_CODE_USER_SUCCESS,
  GET_USER_CODE_BY_EMAIL_SUCCESS,
} from '../actionTypes';
import { waitForLoad } from '../loads/waitForLoad';
import type { UserModel } from '../models/user';
import { getClientCode, getUserInformation } from '../selectors';

/**
 * Returns a part of the customer's data, which load one after the other after the login: only call this for
 * customers who are signed in. Waits while the data is loading, and loads it again if that had failed. Undefined
 * if it fails again.
 */
function* ensureLoaded<Data>(
  find: (state: RootState) => Data | undefined,
  loadedType: string,
): SagaGenerator<Data | undefined> {
  if (!(yield* select(find))) {
    if (!(yield* select(({ auth }: RootState) => auth.load))) yield* put(getUserByUserCodeLoadingAction());
    yield* take([loadedType, GET_USER_BY_CODE_USER_ERROR]);
  }
  return yield* select(find);
}

export const ensureClientCode = () => ensureLoaded(getClientCode, GET_USER_CODE_BY_EMAIL_SUCCESS);

export const ensureCustomer = () => ensureLoaded(getUserInformation, GET_USER_BY_CODE_USER_SUCCESS);

/** The customer with their contract keys, or without them if these can't be loaded in time. */
export function* ensureContractKeys(): SagaGenerator<UserModel | undefined> {
  const user = yield* ensureCustomer();
  if (!user || user.knmnv) return user;
  yield* waitForLoad('contractKeys', getKnmnvUserLoadingAction(user));
  return yield* select(getUserInformation);
}
