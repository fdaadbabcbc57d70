import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { readEach } from '@/core/backend/readEach';
import { getNotificationsError, type getNotificationsLoading, getNotificationSuccess } from '../actions';
import { NotificationListItem, type NotificationRecord } from '../models/notification';

export function* loadNotification({ apiParams }: ReturnType<typeof getNotificationsLoading>) {
  try {
    const records = yield* fetchAnswer<NotificationRecord[]>(apiParams);
    yield* put(getNotificationSuccess(readEach(records, (record) => new NotificationListItem(record))));
  } catch {
    yield* put(getNotificationsError());
  }
}
