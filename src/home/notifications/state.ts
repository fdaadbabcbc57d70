import type { NotificationListItem } from './models/notification';
import type { NotificationsConfigModel } from './models/notificationsConfig';
import type { NotificationSection } from './models/sections';

export interface NotificationsState {
  items: NotificationListItem[];
  sectionNotifications: NotificationSection[];
  /** The list is on its way. */
  load: boolean;
  /** The list has been loaded, or has failed to, since the login. */
  isFetched: boolean;
  /** The list failed to load when it was last asked for. */
  error: boolean;
  /** Notices that the customer has closed: a list that was on its way may still have them as unread. */
  dismissedIds: NotificationListItem['id'][];
  /** The topics of this device are on their way, there or back. */
  loadConfig: boolean;
  /** As the backend last confirmed it. */
  notificationsConfig?: NotificationsConfigModel;
  /** As the customer has it before the backend has answered. */
  notificationsConfigToBePosted?: NotificationsConfigModel;
}

export const notificationsInitialState: NotificationsState = {
  items: [],
  sectionNotifications: [],
  load: false,
  isFetched: false,
  error: false,
  dismissedIds: [],
  loadConfig: false,
};
