import { useEffect, useEffectEvent } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { createKeyExtractor } from '@/core/createKeyExtractor';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { RefreshControl } from '@/platform/input/RefreshControl';
import { withoutMomentumEvents } from '@/platform/input/withoutMomentumEvents';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { Text } from '@/ui/text/Text';
import { colors, getView, greyText, TAB_BAR_HEIGHT } from '@/ui/theme';
import { getNotificationsLoading } from '../actions';
import { formatDay } from '../models/formatDay';
import {
  getAreNotificationsLoading,
  getNotificationsUpdatedAt,
  getSectionNotifications,
  areNotificationsFetched,
  haveNotificationsFailed,
} from '../selectors';
import { NotificationItem } from './NotificationItem';
import { NotificationsSectionHeader } from './NotificationsSectionHeader';
import { useOpenNotification } from './useOpenNotification';

/** All notifications, grouped by day. */
export const Notifications = () => {
  const dispatch = useAppDispatch();
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const sections = useAppSelector(getSectionNotifications);
  const updatedAt = useAppSelector(getNotificationsUpdatedAt);
  const isLoading = useAppSelector(getAreNotificationsLoading);
  const isFetched = useAppSelector(areNotificationsFetched);
  const hasFailed = useAppSelector(haveNotificationsFailed);
  const isOnTop = useIsOnTop();
  const open = useOpenNotification();

  const load = () => void dispatch(getNotificationsLoading());
  // Home or a push notification may have requested the list just before.
  const loadFirst = useEffectEvent(() => {
    if (!isLoading) load();
  });
  useEffect(() => void loadFirst(), []);

  if (hasFailed && !isLoading && sections.length === 0) return <ErrorComponent isUnderTabs onPress={load} />;

  return (
    <View style={styles.screen}>
      <HeaderTitle style={styles.header} text={t('common.notifications.title')} textStyle={styles.title} />
      <SectionList
        ItemSeparatorComponent={() => <View style={styles.line} />}
        ListEmptyComponent={
          isFetched && !hasFailed ? (
            <EmptyView icon={Images.ic_anagrafica} text={t('common.notifications.noNotifications')} />
          ) : undefined
        }
        ListHeaderComponent={
          updatedAt && sections.length > 0 ? (
            <Text style={styles.update}>
              {t('common.notifications.updatedAt', { date: formatDay(updatedAt) })}
            </Text>
          ) : undefined
        }
        contentContainerStyle={styles.list}
        keyExtractor={createKeyExtractor(
          sections.flatMap(({ data }) => data),
          ({ id }) => String(id),
        )}
        refreshControl={
          <RefreshControl
            colors={[colors.blue_web]}
            onRefresh={load}
            // On iPhones, the spinner stops while its tab is hidden, and only starts again if this changes.
            refreshing={isLoading && isOnTop}
            tintColor={colors.blue_web}
          />
        }
        renderItem={({ item }) => (
          <NotificationItem
            description={item.message}
            enabled={item.isEnabled}
            onPress={() => open(item)}
            title={item.title}
            type={item.notificationCode}
          />
        )}
        renderScrollComponent={withoutMomentumEvents}
        renderSectionHeader={({ section }) => <NotificationsSectionHeader title={formatDay(section.title)} />}
        sections={sections}
        stickySectionHeadersEnabled
        windowSize={5}
      />
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    screen: { flex: 1, paddingTop, backgroundColor: colors.bk3 },
    header: { marginBottom: spacingNormal },
    title: { color: colors.blue_corvena },
    /** The end of the list lies partly under the raised button of the tab bar. */
    list: { flexGrow: 1, paddingBottom: 100 - TAB_BAR_HEIGHT },
    update: { ...greyText, marginBottom: spacingNormal, paddingHorizontal: paddingCorner },
    line: { height: 1, marginHorizontal: paddingCorner, backgroundColor: colors.bk1 },
  });
});
