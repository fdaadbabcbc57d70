import type { NotificationListItem } from './models/notification';
import type { NotificationsConfigModel } from './models/notificationsConfig';
import type { NotificationSection } from './models/sections';

/** The customer whose push notifications this phone gets. */
interface Recipient {
  clientCode: string;
  /** Earlier notifications are for another customer. 0 for the first customer on this phone. */
  since: number;
}

export interface NotificationsState {
  /** Persisted on the device, even after a logout. */
  recipient?: Recipient;
  items: NotificationListItem[];
  sectionNotifications: NotificationSection[];
  /** The list is loading. */
  load: boolean;
  /** The list has loaded or failed since the login. */
  isFetched: boolean;
  /** When the list was loaded, as an ISO date. */
  updatedAt?: string;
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
