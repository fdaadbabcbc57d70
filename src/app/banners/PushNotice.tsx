import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useNotification } from '@/home/notifications/useNotification';
import { InAppNotificationBanner } from './InAppNotificationBanner';

const openNotification = {
  generic: () => navigateTo(Screens.notifications),
  tax_declaration: () => navigateTo(Screens.insuranceSelect, { onSelectActionType: 'taxDeclaration' }),
};

/** Tells the customer of push notices in the app, and leads to what they are about. */
export const PushNotice = () => {
  const { notification } = useNotification();
  if (!notification) return null;
  return (
    <InAppNotificationBanner notification={notification} onPress={openNotification[notification.type]} />
  );
};
