import type { NotificationListItem } from './models/notification';
import type { NotificationsConfigModel } from './models/notificationsConfig';
import type { NotificationSection } from './models/sections';

export interface NotificationsState {
  items: NotificationListItem[];
  sectionNotifications: NotificationSection[];
  /** The list is loading. */
  load: boolean;
  /** The list has loaded or failed since the login. */
  isFetched: boolean;
  /** The last request for the list failed. */
  error: boolean;
  /**
   * Notifications that the customer has dismissed. A list requested before may still return them as unread.
   */
  dismissedIds: NotificationListItem['id'][];
  /** The topics of this device are being loaded or saved. */
  loadConfig: boolean;
  /** Last topics confirmed by the backend. */
  notificationsConfig?: NotificationsConfigModel;
  /** Topics as the customer sees them, including changes that are still being saved. */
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
