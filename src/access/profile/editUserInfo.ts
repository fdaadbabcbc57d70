import { put, take } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  editUserProfileErrorAction,
  type editUserProfileLoadingAction,
  editUserProfileSuccessAction,
} from '../actions/profile';
import { GET_USER_BY_CODE_USER_ERROR, GET_USER_BY_CODE_USER_SUCCESS } from '../actionTypes';

/** Whatever the backend made of the change, an answer that was lost included, shows in the record that is read next. */
export function* editUserInfo({ apiParams }: ReturnType<typeof editUserProfileLoadingAction>) {
  let isSaved = false;
  try {
    // No word is a success, too.
    const { Success } = yield* fetchAnswer<{ Success?: boolean }>(apiParams);
    isSaved = Success !== false;
  } catch {}
  yield* put(isSaved ? editUserProfileSuccessAction() : editUserProfileErrorAction());
  yield* put(getUserByUserCodeLoadingAction());
  yield* take([GET_USER_BY_CODE_USER_SUCCESS, GET_USER_BY_CODE_USER_ERROR]);
}
