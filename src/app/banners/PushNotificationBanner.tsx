import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { getNotificationsLoading } from '@/home/notifications/actions';
import { useNotification } from '@/home/notifications/useNotification';
import { confirmAndNavigate } from '../confirmAndNavigate';
import { InAppNotificationBanner } from './InAppNotificationBanner';

/** Shows push notifications while the app is open. A press opens the screen they are about. */
export const PushNotificationBanner = () => {
  const dispatch = useAppDispatch();
  const { notification } = useNotification();
  if (!notification) return null;

  const open = {
    generic: () => {
      // A list loaded before doesn't contain the new notification.
      dispatch(getNotificationsLoading());
      confirmAndNavigate(Screens.notifications, () => navigateTo(Screens.notifications));
    },
    tax_declaration: () =>
      confirmAndNavigate(Screens.insuranceSelect, () =>
        navigateTo(Screens.insuranceSelect, { onSelectActionType: 'taxDeclaration' }),
      ),
  };
  return <InAppNotificationBanner notification={notification} onPress={open[notification.type]} />;
};
