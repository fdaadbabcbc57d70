import { put, take } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  editUserProfileErrorAction,
  type editUserProfileLoadingAction,
  editUserProfileSuccessAction,
} from '../actions/profile';
import { GET_USER_BY_CODE_USER_ERROR, GET_USER_BY_CODE_USER_SUCCESS } from '../actionTypes';

/** Whatever the backend made of the change shows in the record that is loaded again before the next one is saved. */
export function* editUserInfo({ apiParams }: ReturnType<typeof editUserProfileLoadingAction>) {
  try {
    const { Success } = yield* fetchAnswer<{ Success?: boolean }>(apiParams);
    yield* put(Success === false ? editUserProfileErrorAction() : editUserProfileSuccessAction());
  } catch {
    yield* put(editUserProfileErrorAction());
    return;
  }
  yield* put(getUserByUserCodeLoadingAction());
  yield* take([GET_USER_BY_CODE_USER_SUCCESS, GET_USER_BY_CODE_USER_ERROR]);
}
