import * as Notifications from 'expo-notifications';
import { onAppState } from './appState';
import { device } from './device';
import { storage } from './storage';

/** A push notice as its service delivers it: on iOS the payload holds the `aps` record. */
export interface ReceivedNotification {
  title: string | null;
  payload: Record<string, unknown>;
}

const STARTED_BY = 'startedByNotice';

Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

/** Resolves to whether this phone may be sent notices. */
export const registerRemoteNotifications = async () => {
  const asked = Notifications.requestPermissionsAsync({
    ios: {
      provideAppNotificationSettings: true,
      allowProvisional: true,
      allowDisplayInCarPlay: true,
      allowCriticalAlerts: true,
    },
  });
  if (device.os === 'android') {
    // Notices can be sent, whether or not the customer lets the phone show them.
    asked.catch(() => {});
    return true;
  }
  await asked;
  const { ios } = await Notifications.getPermissionsAsync();
  return Boolean(ios?.allowsDisplayInNotificationCenter && ios.providesAppNotificationSettings);
};

export const getNotificationsToken = async (): Promise<string> =>
  (await Notifications.getDevicePushTokenAsync()).data;

/**
 * Nothing for a notification that comes without its push data. Android's tray lists such ones, and a video call can't be
 * told from a notice there.
 */
const read = ({ request }: Notifications.Notification): ReceivedNotification | undefined => {
  const { content, trigger } = request;
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  const { title, body, data } = content;
  // Android delivers a notification that is opened from its tray without `remoteMessage`.
  const payload =
    device.os === 'ios' ? trigger.payload : { title, body, ...(trigger.remoteMessage?.data ?? data) };
  return payload && { title, payload };
};

/** Android may end the app in the background, and start it again with the notification that started it before. */
const isNewStart = async ({ request, date }: Notifications.Notification) => {
  const start = `${request.identifier} ${date}`;
  const lastStart = await storage.getItem(STARTED_BY);
  await storage.setItem(STARTED_BY, start);
  return start !== lastStart;
};

const listTray = async () => {
  const presented = await Notifications.getPresentedNotificationsAsync();
  return presented.sort((one, other) => one.date - other.date);
};

/**
 * Reports the notices that arrive or are opened, the one that started the app included. After a stay in the background
 * it reports what came meanwhile, the newest last, unless the customer has opened one of the notices.
 */
export const onNotification = (listener: (notice: ReceivedNotification) => void) => {
  let hasOpened = false;

  const report = (notification: Notifications.Notification) => {
    const notice = read(notification);
    if (notice) listener(notice);
  };
  const reportOpened = ({ notification }: Notifications.NotificationResponse) => {
    hasOpened = true;
    // It would start the next listener, too.
    Notifications.clearLastNotificationResponse();
    report(notification);
  };

  const start = Notifications.getLastNotificationResponse();
  if (start) void isNewStart(start.notification).then((isNew) => isNew && reportOpened(start));

  // What lies in the tray from before may be another customer's.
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
