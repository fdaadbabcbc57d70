import { useEffect, useState } from 'react';
import { isSignedIn } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { onNotification } from '@/platform/push';
import { type BannerNotification, parseNotification } from './models/pushNotification';

/**
 * The last push notice to show to the signed-in customer, however it came. One from before the login waits for it;
 * one that came in a session goes with it.
 */
export const useNotification = () => {
  const isInside = useAppSelector(isSignedIn);
  const [notification, setNotification] = useState<BannerNotification>();

  useEffect(
    () =>
      onNotification((notice) => {
        const { type, data } = parseNotification(notice);
        // Android keeps the text of a notice that it has shown itself, unless the sender repeats it in the data.
        const hasText = data.title || data.body;
        if (type !== 'bandyer' && hasText) setNotification({ type, data });
      }),
    [],
  );

  useEffect(() => (isInside ? () => setNotification(undefined) : undefined), [isInside]);

  return { notification: isInside ? notification : undefined };
};
