import { device } from '@/platform/device';
import type { ReceivedNotification } from '@/platform/thirdParty/push';
import { isTaxDeclarationTitle } from './taxDeclaration';

interface Shown {
  title?: string;
  body?: string;
}

/** Notification shown by the app's own banner. `PushNotificationBanner` opens the screen of each type. */
export interface BannerNotification {
  type: 'tax_declaration' | 'generic';
  data: Shown;
}

/** Type of a push notification. "bandyer" means video calls and chats, which have their own notifications. */
interface PushNotificationType {
  type: 'bandyer' | BannerNotification['type'];
  data: Shown;
}

type Payload = Record<string, unknown> & { aps?: Record<string, unknown> & { alert?: Shown } };

export const parseNotification = ({ title, payload }: ReceivedNotification): PushNotificationType => {
  const { aps = {} } = payload as Payload;
  const data = device.os === 'ios' ? aps : payload;
  if (data.ChatBandyerId) return { type: 'bandyer', data };

  const shown = device.os === 'ios' ? (aps.alert ?? {}) : data;
  return { type: isTaxDeclarationTitle(title) ? 'tax_declaration' : 'generic', data: shown };
};
