import { device } from '@/platform/device';
import type { ReceivedNotice } from '@/platform/push';

interface Shown {
  title?: string;
  body?: string;
}

/** A push notice by kind: a call or chat, a tax declaration that is ready, or anything else. */
export interface PushNotificationType {
  type: 'bandyer' | 'tax_declaration' | 'generic';
  data: Shown;
}

type Payload = Record<string, unknown> & { aps?: Record<string, unknown> & { alert?: Shown } };

const isTaxDeclarationTitle = (title?: string | null) => {
  const words = title?.toLowerCase() ?? '';
  return words.includes('dichiarazion') && words.includes('fiscal');
};

export const parseNotification = ({ title, payload }: ReceivedNotice): PushNotificationType => {
  const { aps = {} } = payload as Payload;
  const data = device.os === 'ios' ? aps : payload;
  if (data.ChatBandyerId) return { type: 'bandyer', data };

  const shown = device.os === 'ios' ? (aps.alert ?? {}) : data;
  return { type: isTaxDeclarationTitle(title) ? 'tax_declaration' : 'generic', data: shown };
};
