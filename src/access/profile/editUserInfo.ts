import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { editUserProfileErrorAction, type editUserProfileLoadingAction } from '../actions/profile';

/** Whatever the backend made of the change shows in the record that is loaded again. */
export function* editUserInfo({ apiParams }: ReturnType<typeof editUserProfileLoadingAction>) {
  try {
    yield* fetchAnswer(apiParams);
    yield* put(getUserByUserCodeLoadingAction());
  } catch {
    yield* put(editUserProfileErrorAction());
  }
}
