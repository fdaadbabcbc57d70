import { onPreviewEvent, preview } from '../preview';
import type { ReceivedNotification } from './push';

export type { ReceivedNotification };

export const registerRemoteNotifications = async () => true;

export const getNotificationsToken = async () => `preview-${preview.device.uniqueId}`;

/** In the preview, the window event "push" delivers a notification, given as `detail`. */
export const onNotification = (listener: (notification: ReceivedNotification) => void) =>
  onPreviewEvent<Omit<ReceivedNotification, 'date'> & { date?: number }>('push', (notification) =>
    listener({ date: Date.now(), ...notification }),
  );
