import { onEveryQueued, onEvery, onLatest } from '@/core/workers/takeActions';
import * as types from './actionTypes';
import { getNotificationsConfigs } from './workers/getNotificationsConfigs';
import { loadNotification } from './workers/loadNotification';
import { postNotificationsConfig } from './workers/postNotificationsConfig';
import { postReadNotification } from './workers/postReadNotification';
import { setNotificationStatus } from './workers/setNotificationStatus';

export function* actionWatcher() {
  // Latest: an older response would hide newer notifications.
  yield onLatest(types.GET_NOTIFICATIONS_LOADING, loadNotification);
  yield onLatest(types.GET_NOTIFICATIONS_CONFIGS_LOADING, getNotificationsConfigs);
  yield onEvery(types.SET_NOTIFICATION_STATUS, setNotificationStatus);
  // Queued: each request contains all topics, so one that overtook another would undo its change.
  yield onEveryQueued(types.POST_NOTIFICATIONS_CONFIG_LOADING, postNotificationsConfig);
  yield onEvery(types.POST_READ_NOTIFICATION_LOADING, postReadNotification);
}
