import { localeManager } from '@/core/texts/localeManager';

/** Label for screen readers. `message` is plain text, without HTML. */
export const getNotificationLabel = (title: string, message: string) =>
  [
    `${localeManager('accessibility.title_notification')} ${title}`,
    `${localeManager('accessibility.message_notification')} ${message}`,
  ].join('. ');
