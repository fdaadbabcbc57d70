import { memo } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { postReadNotificationLoading } from '../notifications/actions';
import type { NotificationListItem } from '../notifications/models/notification';
import { HomeNotificationCard } from './HomeNotificationCard';
import { type Half, LoopingCarousel } from './LoopingCarousel';

interface Props {
  notices?: NotificationListItem[];
  half?: Half;
}

export const HomeNotifications = memo(function HomeNotifications({ notices, half }: Props) {
  const dispatch = useAppDispatch();
  const { isTabletView } = useFluidLayout();

  return (
    <LoopingCarousel
      half={half}
      height={isTabletView ? 140 : 130}
      items={notices}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ id, title, notificationCode, message }) => (
        <HomeNotificationCard
          description={message}
          id={id}
          onPress={(code) => {
            Analytics.notification.onNotificationTap(code, id);
            navigateTo(Screens.notifications);
          }}
          onPressClose={() => dispatch(postReadNotificationLoading(id))}
          title={title}
          type={notificationCode}
        />
      )}
    />
  );
});
