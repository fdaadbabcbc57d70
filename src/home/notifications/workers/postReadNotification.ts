import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  postReadNotificationError,
  type postReadNotificationLoading,
  postReadNotificationSuccess,
} from '../actions';

/** The notification is already hidden. If the request fails, it returns with the next list. */
export function* postReadNotification({
  apiParams,
  payload: id,
}: ReturnType<typeof postReadNotificationLoading>) {
  try {
    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>(apiParams);
    yield* put(Success ? postReadNotificationSuccess() : postReadNotificationError(id));
  } catch {
    yield* put(postReadNotificationError(id));
  }
}
