import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '@/core/state';
import { getKnmnvUserLoadingAction, getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  GET_KNMNV_USER_ERROR,
  GET_KNMNV_USER_SUCCESS,
  GET_USER_BY_CODE_USER_ERROR,
  GET_USER_BY_CODE_USER_SUCCESS,
  GET_USER_CODE_BY_EMAIL_SUCCESS,
} from '../actionTypes';
import type { UserModel } from '../models/user';
import { getClientCode, getUserInformation } from '../selectors';

/**
 * The customer's data load one after the other, and may still be loading when a worker needs them. These
 * workers wait for them. If the data had failed to load, they load them again; if that fails too, they return
 * undefined.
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

/** The customer with their contract keys, or without them if they can't be loaded. */
export function* ensureContractKeys(): SagaGenerator<UserModel | undefined> {
  const user = yield* ensureCustomer();
  if (!user || user.knmnv) return user;
  // Does nothing while the keys are loading.
  yield* put(getKnmnvUserLoadingAction(user));
  yield* take([GET_KNMNV_USER_SUCCESS, GET_KNMNV_USER_ERROR]);
  return yield* select(getUserInformation);
}
