import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  editUserProfileErrorAction,
  getUserByUserCodeLoadingAction,
  type editUserProfileLoadingAction,
} from '../actions/customer';

/** Whatever the backend made of the change shows in the record that is loaded again. */
export function* editUserInfo({ apiParams }: ReturnType<typeof editUserProfileLoadingAction>) {
  try {
    yield* fetchAnswer(apiParams);
    yield* put(getUserByUserCodeLoadingAction());
  } catch {
    yield* put(editUserProfileErrorAction());
  }
}
