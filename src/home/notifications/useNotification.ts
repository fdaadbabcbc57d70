import { useEffect, useState } from 'react';
import { isSignedIn } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { getInitialNotice, onNotice, type ReceivedNotice } from '@/platform/push';
import { type BannerNotice, parseNotification } from './models/pushNotification';

/**
 * The last push notice to show to the signed-in customer, however it came. One from before the login waits for it;
 * one that came in a session goes with it.
 */
export const useNotification = () => {
  const isInside = useAppSelector(isSignedIn);
  const [notification, setNotification] = useState<BannerNotice>();

  useEffect(() => {
    const hold = (notice: ReceivedNotice) => {
      const { type, data } = parseNotification(notice);
      if (type !== 'bandyer') setNotification({ type, data });
    };
    getInitialNotice().then(
      (notice) => notice && hold(notice),
      () => {},
    );
    return onNotice(hold);
  }, []);

  useEffect(() => (isInside ? () => setNotification(undefined) : undefined), [isInside]);

  return { notification: isInside ? notification : undefined };
};
