import { createSelector } from 'reselect';
import { getClientCode, isSignedIn } from '@/access/selectors';
import type { RootState } from '@/core/state';
import { WEATHER_ALERT } from './models/notification';

const MAX_ON_HOME = 3;

export const getNotifications = ({ notifications }: RootState) => notifications.items;
export const getSectionNotifications = ({ notifications }: RootState) => notifications.sectionNotifications;
export const getAreNotificationsLoading = ({ notifications }: RootState) => notifications.load;
/** Without it, an empty list may still be loading. */
export const areNotificationsFetched = ({ notifications }: RootState) => notifications.isFetched;

export const getNotificationsUpdatedAt = ({ notifications }: RootState) => notifications.updatedAt;
export const haveNotificationsFailed = ({ notifications }: RootState) => notifications.error;

/** True until the topics of this device are known. */
export const areNotificationTopicsLoading = ({ notifications }: RootState) => notifications.loadConfig;
export const getNotificationsConfig = ({ notifications }: RootState) => notifications.notificationsConfig;
export const getNotificationsConfigToBePosted = ({ notifications }: RootState) =>
  notifications.notificationsConfigToBePosted;
export const areNotificationTopicsSaving = (state: RootState) =>
  getNotificationsConfigToBePosted(state) !== getNotificationsConfig(state);

/**
 * Push notifications since this time are for the signed-in customer. Undefined if all are for another one, or
 * before the login.
 */
export const getRecipientSince = (state: RootState) => {
  if (!isSignedIn(state)) return undefined;
  const { recipient } = state.notifications;
  if (!recipient) return 0;
  return recipient.clientCode === getClientCode(state) ? recipient.since : undefined;
};

/** The first unread notifications, with one weather alert at most. */
export const getHomeNotifications = createSelector([getNotifications], (items) => {
  const unread = items.filter(({ isRead }) => !isRead);
  const alert = unread.find(({ notificationCode }) => notificationCode === WEATHER_ALERT);
  return unread
    .filter((item) => item === alert || item.notificationCode !== WEATHER_ALERT)
    .slice(0, MAX_ON_HOME);
});
