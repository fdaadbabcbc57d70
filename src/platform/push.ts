import * as Notifications from 'expo-notifications';
import { onAppState } from './appState';
import { device } from './device';

/** A push notice as its service delivers it: on iOS the payload holds the `aps` record. */
export interface ReceivedNotice {
  title: string | null;
  payload: Record<string, unknown>;
}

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
  if (device.os === 'android') return true;
  await Notifications.requestPermissionsAsync({
    ios: {
      provideAppNotificationSettings: true,
      allowProvisional: true,
      allowDisplayInCarPlay: true,
      allowCriticalAlerts: true,
    },
  });
  const { ios } = await Notifications.getPermissionsAsync();
  return Boolean(ios?.allowsDisplayInNotificationCenter && ios.providesAppNotificationSettings);
};

export const getNotificationsToken = async (): Promise<string> =>
  (await Notifications.getDevicePushTokenAsync()).data;

const read = ({ request: { content, trigger } }: Notifications.Notification): ReceivedNotice => {
  const { title, body } = content;
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  const payload =
    device.os === 'ios'
      ? (push?.payload ?? { aps: { alert: { title, body } } })
      : { title, body, ...push?.remoteMessage?.data };
  return { title, payload };
};

/** The notice whose opening started the app. */
export const getInitialNotice = async () => {
  const response = Notifications.getLastNotificationResponse();
  return response ? read(response.notification) : undefined;
};

const findNewest = async () => {
  const presented = await Notifications.getPresentedNotificationsAsync();
  return presented.sort((one, other) => other.date - one.date).at(0);
};

/** Reports the notices that arrive or are opened, and after a stay in the background the newest that came meanwhile. */
export const onNotice = (listener: (notice: ReceivedNotice) => void) => {
  let latest = 0;
  const report = (notification: Notifications.Notification) => {
    latest = Math.max(latest, notification.date);
    listener(read(notification));
  };
  // What lies in the phone's list from before may be another customer's.
  const skipOld = findNewest().then((newest) => {
    latest = Math.max(latest, newest?.date ?? 0);
  });
  const reportMissed = async () => {
    await skipOld;
    const newest = await findNewest();
    if (newest && newest.date > latest) report(newest);
  };

  const arrived = Notifications.addNotificationReceivedListener(report);
  const opened = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    report(notification),
  );
  const stopWatching = onAppState((state) => state === 'active' && void reportMissed());
  return () => {
    arrived.remove();
    opened.remove();
    stopWatching();
  };
};
