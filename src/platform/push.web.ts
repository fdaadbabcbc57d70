import { onPreviewEvent, preview } from './preview';
import type { ReceivedNotice } from './push';

export type { ReceivedNotice };

export const registerRemoteNotifications = async () => true;

export const getNotificationsToken = async () => `preview-${preview.device.uniqueId}`;

/** The preview is sent a notice by the event "push" of its window, with the notice as `detail`. */
export const onNotice = (listener: (notice: ReceivedNotice) => void) => onPreviewEvent('push', listener);
