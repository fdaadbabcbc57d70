import { localeManager } from '@/core/texts/localeManager';

/** What a screen reader says of a notice; `message` without its HTML. */
export const getNotificationLabel = (title: string, message: string) =>
  [
    `${localeManager('accessibility.title_notification')} ${title}`,
    `${localeManager('accessibility.message_notification')} ${message}`,
  ].join('. ');
