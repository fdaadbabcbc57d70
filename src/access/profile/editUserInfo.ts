import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import {
  editUserProfileErrorAction,
  type editUserProfileLoadingAction,
  editUserProfileSuccessAction,
} from '../actions/profile';

/** Whatever the backend made of the change, an answer that was lost included, shows in the record that is read next. */
export function* editUserInfo({ apiParams }: ReturnType<typeof editUserProfileLoadingAction>) {
  try {
    // No word is a success, too.
    const answer = yield* fetchOrThrow<{ Success?: boolean } | null>(apiParams);
    const isRefused = answer?.Success === false;
    yield* put(isRefused ? editUserProfileErrorAction('refused') : editUserProfileSuccessAction());
  } catch {
    yield* put(editUserProfileErrorAction('unanswered'));
  }
  yield* put(getUserByUserCodeLoadingAction());
}
