import { clock } from '@/core/clock';
import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
import type { NotificationListItem } from './models/notification';
import { toSections } from './models/sections';
import { notificationsInitialState, type NotificationsState } from './state';

const listed = (items: NotificationListItem[], dismissedIds: NotificationsState['dismissedIds']) => {
  const shown = items.map((item) => (dismissedIds.includes(item.id) ? { ...item, isRead: true } : item));
  return { items: shown, dismissedIds, sectionNotifications: toSections(shown) };
};

export const notificationsReducer = createReducer<NotificationsState, ActionsOf<typeof actions>>(
  notificationsInitialState,
  {
    GET_NOTIFICATIONS_LOADING: () => ({ load: true }),
    GET_NOTIFICATIONS_SUCCESS: (items, { dismissedIds }) => ({
      ...listed(items, dismissedIds),
      load: false,
      error: false,
      isFetched: true,
      updatedAt: new Date(clock.now()).toISOString(),
    }),
    GET_NOTIFICATIONS_ERROR: () => ({ load: false, error: true, isFetched: true }),
    POST_READ_NOTIFICATION_LOADING: (id, { items, dismissedIds }) => listed(items, [...dismissedIds, id]),
    POST_READ_NOTIFICATION_ERROR: (id, { dismissedIds }) => ({
      dismissedIds: dismissedIds.filter((other) => other !== id),
    }),

    SET_NOTIFICATIONS_RECIPIENT: ({ clientCode, since }, { recipient }) =>
      recipient?.clientCode === clientCode ? {} : { recipient: { clientCode, since: recipient ? since : 0 } },

    GET_NOTIFICATIONS_CONFIGS_LOADING: () => ({ loadConfig: true }),
    GET_NOTIFICATIONS_CONFIGS_SUCCESS: (config, { notificationsConfig, notificationsConfigToBePosted }) => ({
      loadConfig: false,
      notificationsConfig: config,
      // Keeps a change that is still being saved.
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
      // Resets the topics only if no newer change is being saved.
      notificationsConfigToBePosted:
        notificationsConfigToBePosted === posted ? notificationsConfig : notificationsConfigToBePosted,
    }),
  },
);
