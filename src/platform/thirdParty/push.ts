import * as Notifications from 'expo-notifications';
import { device } from '../device';
import { onAppState } from '../lifecycle/appState';
import { isNewStart } from '../lifecycle/isNewStart';

/** A push notification as delivered by its service. On iOS the payload contains the `aps` record. */
export interface ReceivedNotification {
  title: string | null;
  payload: Record<string, unknown>;
  /** When it was sent or, on iOS, delivered, in milliseconds since 1970. */
  date: number;
}

Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

/** Resolves to whether this phone can receive notifications. */
export const registerRemoteNotifications = async () => {
  const permissionRequest = Notifications.requestPermissionsAsync({
    ios: {
      // Expo requests these three by default, but drops them once an option is named.
      allowAlert: true,
      allowBadge: true,
      allowSound: true,
      provideAppNotificationSettings: true,
      allowProvisional: true,
      allowDisplayInCarPlay: true,
      allowCriticalAlerts: true,
    },
  });
  if (device.os === 'android') {
    // Android receives notifications even if the customer doesn't allow the phone to show them.
    permissionRequest.catch(() => {});
    return true;
  }
  await permissionRequest;
  const { ios } = await Notifications.getPermissionsAsync();
  return Boolean(ios?.allowsDisplayInNotificationCenter && ios.providesAppNotificationSettings);
};

export const getNotificationsToken = async (): Promise<string> =>
  (await Notifications.getDevicePushTokenAsync()).data;

/**
 * Undefined for a notification without push data. Android's tray contains such ones, and a video call would
 * look like any other notification.
 */
const read = ({ request, date }: Notifications.Notification): ReceivedNotification | undefined => {
  const { content, trigger } = request;
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  const { title, body, data } = content;
  // Android omits `remoteMessage` if the notification is opened from its tray.
  const payload =
    device.os === 'ios' ? trigger.payload : { title, body, ...(trigger.remoteMessage?.data ?? data) };
  return payload && { title, payload, date };
};

const listTray = async () => {
  const presented = await Notifications.getPresentedNotificationsAsync();
  return presented.sort((one, other) => one.date - other.date);
};

/**
 * Reports notifications that arrive or are opened, including the one that started the app. Back in the
 * foreground it reports those missed meanwhile, the newest last, unless the customer has opened one.
 */
export const onNotification = (listener: (notification: ReceivedNotification) => void) => {
  let hasOpened = false;

  const report = (notification: Notifications.Notification) => {
    const received = read(notification);
    if (received) listener(received);
  };
  const reportOpened = ({ notification }: Notifications.NotificationResponse) => {
    hasOpened = true;
    // Otherwise the next listener would get it again.
    Notifications.clearLastNotificationResponse();
    report(notification);
  };

  const start = Notifications.getLastNotificationResponse();
  if (start) {
    const { request, date } = start.notification;
    const id = `${request.identifier} ${date}`;
    void isNewStart('notification', id).then((isNew) => isNew && reportOpened(start));
  }

  // Older notifications in the tray may belong to another customer.
  let tray = listTray();
  const reportMissed = async () => {
    const trayBefore = tray;
    tray = listTray();
    const [before, now] = await Promise.all([trayBefore, tray]);
    const last = before.at(-1)?.date ?? 0;
    if (!hasOpened) now.filter(({ date }) => date > last).forEach(report);
  };

  const arrived = Notifications.addNotificationReceivedListener(report);
  const opened = Notifications.addNotificationResponseReceivedListener(reportOpened);
  const stopWatching = onAppState((state) => {
    if (state === 'active') void reportMissed();
    else hasOpened = false;
  });
  return () => {
    arrived.remove();
    opened.remove();
    stopWatching();
  };
};
