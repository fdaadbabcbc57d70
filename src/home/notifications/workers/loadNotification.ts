import { put } from 'typed-redux-saga';
import { ensureClientCode } from '@/access/customer/ensureCustomer';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import { getNotificationsError, type getNotificationsLoading, getNotificationSuccess } from '../actions';
import { NotificationListItem, type NotificationRecord } from '../models/notification';

export function* loadNotification({ apiParams }: ReturnType<typeof getNotificationsLoading>) {
  try {
    yield* ensureClientCode();
    const records = yield* fetchOrThrow<NotificationRecord[]>(apiParams);
    yield* put(getNotificationSuccess(readEach(records, (record) => new NotificationListItem(record))));
  } catch {
    yield* put(getNotificationsError());
  }
}
