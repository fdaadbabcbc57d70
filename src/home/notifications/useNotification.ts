import { useEffect, useState } from 'react';
import { isSignedIn } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { onNotification } from '@/platform/push';
import { type BannerNotification, parseNotification } from './models/pushNotification';

/**
 * The last push notification, for the signed-in customer only. One that arrives before the login is shown
 * after it; a logout discards it.
 */
export const useNotification = () => {
  const isInside = useAppSelector(isSignedIn);
  const [notification, setNotification] = useState<BannerNotification>();

  useEffect(
    () =>
      onNotification((notice) => {
        const { type, data } = parseNotification(notice);
        // On Android, a notification already shown by the system has no text, unless the sender repeats it in
        // the data.
        const hasText = data.title || data.body;
        if (type !== 'bandyer' && hasText) setNotification({ type, data });
      }),
    [],
  );

  useEffect(() => (isInside ? () => setNotification(undefined) : undefined), [isInside]);

  return { notification: isInside ? notification : undefined };
};
