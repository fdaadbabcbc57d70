import { useEffect, useState } from 'react';
import { getInitialNotice, onNotice, type ReceivedNotice } from '@/platform/push';
import { parseNotification, type PushNotificationType } from './models/pushNotification';

/** The last push notice, however it came; the one that started the app among them. */
export const useNotification = () => {
  const [notification, setNotification] = useState<PushNotificationType>();

  useEffect(() => {
    const hold = (notice: ReceivedNotice) => setNotification(parseNotification(notice));
    getInitialNotice().then(
      (notice) => notice && hold(notice),
      () => {},
    );
    return onNotice(hold);
  }, []);

  return { notification };
};
