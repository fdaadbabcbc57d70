import { device } from '@/platform/device';
import type { ReceivedNotification } from '@/platform/push';
import { isTaxDeclarationTitle } from './taxDeclaration';

interface Shown {
  title?: string;
  body?: string;
}

/** A notice that the app shows itself: of a tax declaration that is ready, or of anything else. */
export interface BannerNotification {
  type: 'tax_declaration' | 'generic';
  data: Shown;
}

/** A push notice by kind; calls and chats have their own way to ring. */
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
