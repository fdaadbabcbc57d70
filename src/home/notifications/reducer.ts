import { createReducer, type Made } from '@/core/createReducer';
import type * as actions from './actions';
import type { NotificationListItem } from './models/notification';
import { toSections } from './models/sections';
import { notificationsInitialState, type NotificationsState } from './state';

const listed = (items: NotificationListItem[], closed: NotificationsState['closed']) => {
  const shown = items.map((item) => (closed.includes(item.id) ? { ...item, isRead: true } : item));
  return { items: shown, closed, sectionNotifications: toSections(shown) };
};

export const notificationsReducer = createReducer<NotificationsState, Made<typeof actions>>(
  notificationsInitialState,
  {
    GET_NOTIFICATIONS_LOADING: () => ({ load: true }),
    GET_NOTIFICATIONS_SUCCESS: (items, { closed }) => ({
      ...listed(items, closed),
      load: false,
      error: false,
      hasAnswered: true,
    }),
    GET_NOTIFICATIONS_ERROR: () => ({ load: false, error: true, hasAnswered: true }),
    POST_READ_NOTIFICATION_LOADING: (id, { items, closed }) => listed(items, [...closed, id]),
    POST_READ_NOTIFICATION_ERROR: (id, { closed }) => ({ closed: closed.filter((other) => other !== id) }),

    GET_NOTIFICATIONS_CONFIGS_LOADING: () => ({ loadConfig: true }),
    GET_NOTIFICATIONS_CONFIGS_SUCCESS: (config, { notificationsConfig, notificationsConfigToBePosted }) => ({
      loadConfig: false,
      notificationsConfig: config,
      // A topic that was switched meanwhile is still on its way.
      notificationsConfigToBePosted:
        notificationsConfigToBePosted === notificationsConfig ? config : notificationsConfigToBePosted,
    }),
    GET_NOTIFICATIONS_CONFIGS_MISSING: () => ({ loadConfig: false }),
    GET_NOTIFICATIONS_CONFIGS_ERROR: () => ({ loadConfig: false }),
    POST_NOTIFICATIONS_CONFIG_LOADING: (config) => ({
      loadConfig: true,
      notificationsConfigToBePosted: config,
    }),
    POST_NOTIFICATIONS_CONFIG_SUCCESS: (posted) => ({ loadConfig: false, notificationsConfig: posted }),
    POST_NOTIFICATIONS_CONFIG_ERROR: (posted, { notificationsConfig, notificationsConfigToBePosted }) => ({
      loadConfig: false,
      // What was switched after that still has its own answer to come.
      notificationsConfigToBePosted:
        notificationsConfigToBePosted === posted ? notificationsConfig : notificationsConfigToBePosted,
    }),
  },
);
