import { createSelector } from 'reselect';
import type { RootState } from '@/core/state';
import { WEATHER_ALERT } from './models/notification';

const MAX_ON_HOME = 3;

export const getNotifications = ({ notifications }: RootState) => notifications.items;
export const getSectionNotifications = ({ notifications }: RootState) => notifications.sectionNotifications;
export const getAreNotificationsLoading = ({ notifications }: RootState) => notifications.load;
/** Before that, no notices may also mean that they are still to come. */
export const areNotificationsFetched = ({ notifications }: RootState) => notifications.isFetched;

export const haveNotificationsFailed = ({ notifications }: RootState) => notifications.error;

/** Until then nobody knows which topics the customer hears of. */
export const areNotificationTopicsLoading = ({ notifications }: RootState) => notifications.loadConfig;
export const getNotificationsConfig = ({ notifications }: RootState) => notifications.notificationsConfig;
export const getNotificationsConfigToBePosted = ({ notifications }: RootState) =>
  notifications.notificationsConfigToBePosted;
export const areNotificationTopicsSaving = (state: RootState) =>
  getNotificationsConfigToBePosted(state) !== getNotificationsConfig(state);

/** The first unread ones; of all weather alerts only the first. */
export const getHomeNotifications = createSelector([getNotifications], (items) => {
  const unread = items.filter(({ isRead }) => !isRead);
  const alert = unread.find(({ notificationCode }) => notificationCode === WEATHER_ALERT);
  return unread
    .filter((item) => item === alert || item.notificationCode !== WEATHER_ALERT)
    .slice(0, MAX_ON_HOME);
});
