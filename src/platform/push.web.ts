import { onPreviewEvent, preview } from './preview';
import type { ReceivedNotification } from './push';

export type { ReceivedNotification };

export const registerRemoteNotifications = async () => true;

export const getNotificationsToken = async () => `preview-${preview.device.uniqueId}`;

/** The preview is sent a notice by the event "push" of its window, with the notice as `detail`. */
export const onNotification = (listener: (notice: ReceivedNotification) => void) =>
  onPreviewEvent('push', listener);
