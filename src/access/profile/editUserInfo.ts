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
    const answer = yield* fetchAnswer<{ Success?: boolean } | string>(apiParams);
    // No word is a success; the web page of a gateway that is down isn't.
    isSaved = typeof answer === 'string' ? answer === '' : answer.Success !== false;
  } catch {}
  yield* put(isSaved ? editUserProfileSuccessAction() : editUserProfileErrorAction());
  yield* put(getUserByUserCodeLoadingAction());
  yield* take([GET_USER_BY_CODE_USER_SUCCESS, GET_USER_BY_CODE_USER_ERROR]);
}
