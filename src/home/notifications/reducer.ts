import { createReducer, type Made } from '@/core/createReducer';
import type * as actions from './actions';
import type { NotificationListItem } from './models/notification';
import { toSections } from './models/sections';
import { notificationsInitialState, type NotificationsState } from './state';

const listed = (items: NotificationListItem[]) => ({ items, sectionNotifications: toSections(items) });

export const notificationsReducer = createReducer<NotificationsState, Made<typeof actions>>(
  notificationsInitialState,
  {
    GET_NOTIFICATIONS_LOADING: () => ({ load: true }),
    GET_NOTIFICATIONS_SUCCESS: (items) => ({ ...listed(items), load: false, hasAnswered: true }),
    GET_NOTIFICATIONS_ERROR: () => ({ load: false, hasAnswered: true }),
    POST_READ_NOTIFICATION_LOADING: (id, { items }) =>
      listed(items.map((item) => (item.id === id ? { ...item, isRead: true } : item))),

    GET_NOTIFICATIONS_CONFIGS_LOADING: () => ({ load: true }),
    GET_NOTIFICATIONS_CONFIGS_SUCCESS: (config) => ({
      load: false,
      notificationsConfig: config,
      notificationsConfigToBePosted: config,
    }),
    GET_NOTIFICATIONS_CONFIGS_MISSING: () => ({ load: false }),
    GET_NOTIFICATIONS_CONFIGS_ERROR: () => ({ load: false }),
    POST_NOTIFICATIONS_CONFIG_LOADING: (config) => ({ load: true, notificationsConfigToBePosted: config }),
    POST_NOTIFICATIONS_CONFIG_SUCCESS: (_, { notificationsConfigToBePosted }) => ({
      load: false,
      notificationsConfig: notificationsConfigToBePosted,
    }),
    POST_NOTIFICATIONS_CONFIG_ERROR: (_, { notificationsConfig }) => ({
      load: false,
      notificationsConfigToBePosted: notificationsConfig,
    }),
  },
);
