import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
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
    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>(apiParams);
    if (!Success) throw new Error('The backend keeps the topics as they were');
    yield* put(postNotificationsConfigSuccessAction(posted));
    yield* put(getNotificationsConfigsLoadingAction());
  } catch {
    yield* put(postNotificationsConfigErrorAction(posted));
  }
}
