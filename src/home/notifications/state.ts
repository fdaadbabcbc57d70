import type { NotificationListItem } from './models/notification';
import type { NotificationsConfigModel } from './models/notificationsConfig';
import type { NotificationSection } from './models/sections';

export interface NotificationsState {
  items: NotificationListItem[];
  sectionNotifications: NotificationSection[];
  /** The list, or the device's topics, are on their way. */
  load: boolean;
  /** The list has been loaded, or has failed to, since the login. */
  hasAnswered: boolean;
  /** As the backend last confirmed it. */
  notificationsConfig?: NotificationsConfigModel;
  /** As the customer has it before the backend has answered. */
  notificationsConfigToBePosted?: NotificationsConfigModel;
}

export const notificationsInitialState: NotificationsState = {
  items: [],
  sectionNotifications: [],
  load: false,
  hasAnswered: false,
};
