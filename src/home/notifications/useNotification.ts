import { useEffect, useState } from 'react';
import { isSignedIn } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { onNotification } from '@/platform/thirdParty/push';
import { type BannerNotification, parseNotification } from './models/pushNotification';
import { getRecipientSince } from './selectors';

/**
 * The last push notification, if it is for the signed-in customer. One that arrives before the login is shown
 * after it; a logout discards it.
 */
export const useNotification = () => {
  const isInside = useAppSelector(isSignedIn);
  const since = useAppSelector(getRecipientSince);
  const [notification, setNotification] = useState<BannerNotification & { date: number }>();

  useEffect(
    () =>
      onNotification((notice) => {
        const { type, data } = parseNotification(notice);
        // On Android, a notification already shown by the system has no text, unless the sender repeats it in
        // the data.
        const hasText = data.title || data.body;
        if (type !== 'bandyer' && hasText) setNotification({ type, data, date: notice.date });
      }),
    [],
  );

  useEffect(() => (isInside ? () => setNotification(undefined) : undefined), [isInside]);

  const isForCustomer = notification && since !== undefined && notification.date >= since;
  return { notification: isForCustomer ? notification : undefined };
};
