import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/state';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getHomeNotifications, areNotificationsFetched } from '../notifications/selectors';
import { HomeNotifications } from './HomeNotifications';
import { HomeUpdateCards } from './HomeUpdateCards';
import { useUpdateCards } from './useUpdateCards';

/** Notifications and offers, between the greeting and the policies. */
export const HomeUpdates = memo(function HomeUpdates() {
  const { isTabletView } = useFluidLayout();
  const items = useAppSelector(getHomeNotifications);
  const notices = useAppSelector(areNotificationsFetched) ? items : undefined;
  const cards = useUpdateCards();
  const areBeside = isTabletView && notices?.length !== 0 && cards?.length !== 0;

  return (
    <View style={areBeside && styles.row}>
      <HomeNotifications half={areBeside ? 'left' : undefined} notices={notices} />
      <HomeUpdateCards cards={cards} half={areBeside ? 'right' : undefined} />
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
