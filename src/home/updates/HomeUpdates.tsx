import { memo } from 'react';
import { useAppSelector } from '@/core/state';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getHomeNotifications, haveNotificationsAnswered } from '../notifications/selectors';
import { HomeNotices } from './HomeNotices';
import { HomeUpdateCards } from './HomeUpdateCards';
import { useUpdateCards } from './useUpdateCards';

/** What there is for the customer today, between the greeting and the policies. */
export const HomeUpdates = memo(function HomeUpdates() {
  const { isTabletView } = useFluidLayout();
  const items = useAppSelector(getHomeNotifications);
  const notices = useAppSelector(haveNotificationsAnswered) ? items : undefined;
  const cards = useUpdateCards();
  const isHalf = isTabletView && notices?.length !== 0 && cards?.length !== 0;

  return (
    <>
      <HomeNotices notices={notices} isHalf={isHalf} />
      <HomeUpdateCards cards={cards} isHalf={isHalf} />
    </>
  );
});
