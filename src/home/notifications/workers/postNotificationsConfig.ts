import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  getNotificationsConfigsLoadingAction,
  postNotificationsConfigErrorAction,
  type postNotificationsConfigLoadingAction,
  postNotificationsConfigSuccessAction,
} from '../actions';

export function* postNotificationsConfig({
  payload: posted,
  apiParams,
}: ReturnType<typeof postNotificationsConfigLoadingAction>) {
  try {
    const { Success } = yield* fetchAnswer<{ Success?: boolean }>(apiParams);
    if (!Success) throw new Error('The backend keeps the topics as they were');
    yield* put(postNotificationsConfigSuccessAction(posted));
    yield* put(getNotificationsConfigsLoadingAction());
  } catch {
    yield* put(postNotificationsConfigErrorAction(posted));
  }
}
