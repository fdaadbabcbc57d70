import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  editUserProfileErrorAction,
  type editUserProfileLoadingAction,
  editUserProfileSuccessAction,
} from '../actions/profile';

/**
 * Reloads the record after an error, too: the backend may have stored the change although its response was
 * lost.
 */
export function* editUserInfo({ apiParams }: ReturnType<typeof editUserProfileLoadingAction>) {
  try {
    // An empty response means success.
    const response = yield* fetchOrThrow<{ Success?: boolean } | null>(apiParams);
    const isRejected = response?.Success === false;
    yield* put(isRejected ? editUserProfileErrorAction('rejected') : editUserProfileSuccessAction());
  } catch {
    yield* put(editUserProfileErrorAction('noResponse'));
  }
  yield* put(getUserByUserCodeLoadingAction());
}
